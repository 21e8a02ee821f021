export class AbortError extends Error {
  override readonly name = 'AbortError'

  constructor(message = 'Upload aborted') {
    super(message)
  }
}
