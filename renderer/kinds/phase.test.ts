import {
  AudioStatus,
  DocumentStatus,
  MeetingStatus,
  TaskType,
  YouTubeStatus,
} from 'kivo-shared/note-enums.ts'
import { expect, test } from 'vitest'
import { phaseOf } from './phase.ts'

test.each([
  [TaskType.Audio, AudioStatus.Recording, 'isRecording'],
  [TaskType.Audio, AudioStatus.RecordFileProcessing, 'isProcessing'],
  [TaskType.Audio, AudioStatus.SubscribedRealtimeAsrLimitExceeded, 'isCompleted isFinal'],
  [TaskType.Audio, AudioStatus.FreeLimitExceeded, 'isLimited isFailed isFinal'],
  [TaskType.Document, DocumentStatus.NotStarted, ''],
  [TaskType.Document, DocumentStatus.Timeout, 'isFailed isFinal'],
  [TaskType.YouTube, YouTubeStatus.Uploading, 'isProcessing'],
  [TaskType.YouTube, YouTubeStatus.Completed, 'isCompleted isFinal'],
  [TaskType.Meeting, MeetingStatus.Initializing, 'isProcessing'],
  [TaskType.Meeting, MeetingStatus.JoinFailed, 'isFinal'],
  [TaskType.Audio, 99, ''],
])('a note of kind %s with status %s: %s', (taskType, status, expected) => {
  const flags = Object.entries(phaseOf({ taskType, status })).filter(([, isSo]) => isSo)
  expect(flags.map(([name]) => name).join(' ')).toBe(expected)
})
