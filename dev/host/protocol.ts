type Handler = (request: Request) => Response | Promise<Response>

const handlers = new Map<string, Handler>()

export const protocol = {
  /** Has nothing to do: here the pages live at an `https:` address, which has these privileges anyway. */
  registerSchemesAsPrivileged() {},
  handle: (scheme: string, handler: Handler) => void handlers.set(scheme, handler),
}

/** The application's answer to a request on one of its own schemes. */
export async function answerRequest(request: Request): Promise<Response> {
  const handler = handlers.get(new URL(request.url).protocol.slice(0, -1))
  if (!handler) throw new Error(`Nothing answers ${request.url}`)
  return handler(request)
}
