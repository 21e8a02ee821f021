export interface CoachChatMessage {
  sequence: number
  sessionText: string
  /** 0 the user, 1 the assistant. */
  sessionType: 0 | 1
}

export interface StreamChatRequest {
  noteId: string
  userContent: string
  chatId: ''
}

export interface CleanChatRequest {
  noteId: string
  userId: string
  chatId: ''
}
