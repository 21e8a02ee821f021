export interface FailShareEmailInfo {
  noteId?: string
}

export interface ShareNoteLinkReply {
  shareShortUrl: string
}

export interface ShareFileRequest {
  noteId: string
  scene: string
  type: 'docx' | 'pdf' | 'txt'
  bizId?: string
  showSpeakerName?: boolean
}

export interface ShareFileReply {
  downloadURL: string
}

export interface ShareEmailsRequest {
  noteId: string
  emails: readonly string[]
  showSpeakerName: boolean
  bizId?: string
}
