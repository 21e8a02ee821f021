import { expect, test } from 'vitest'
import { makeViewIntl } from '../../i18n/view-intl.ts'
import { formatDurationToLargestUnit, formatMsToHHMmSs, formatNoteDuration } from './durations.ts'

test.each([
  [0, '00:00', '00:00', '0 secs'],
  [1, '00:01', '00:01', '1 sec'],
  [59.6, '00:59', '00:59', '60 secs'],
  [90, '01:30', '01:30', '2 mins'],
  [3599, '59:59', '59:59', '60 mins'],
  [3600, '1:00:00', '01:00:00', '1 hour'],
  [90000, '25:00:00', '25:00:00', '25 hours'],
])('writes %d seconds', (seconds, length, moment, words) => {
  const { t } = makeViewIntl((key) => key.replace('kivo_dashboard_0_1_0_unit_', ''))
  expect(formatNoteDuration(seconds)).toBe(length)
  expect(formatMsToHHMmSs(seconds * 1000)).toBe(moment)
  expect(formatDurationToLargestUnit(seconds, t)).toBe(words)
})
