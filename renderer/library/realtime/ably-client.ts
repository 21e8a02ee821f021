import { Realtime, type ClientOptions } from 'ably'
import { describeError } from 'kivo-shared/describe-error.ts'
import { requestRealtimeToken } from '../../lib/calls/realtime.ts'
import { env } from '../../lib/env.ts'

/** Makes a client that is not yet connected. */
export function createAblyClient(): Realtime {
  return new Realtime({
    autoConnect: false,
    authCallback(_, complete) {
      requestRealtimeToken().then(
        (token) => complete(null, token),
        (error: unknown) => complete(describeError(error), null),
      )
    },
    ...endpointOptions(env.realtimeEndpoint),
  })
}

/** For a service of our own, such as the local one; the client knows its makers' by itself. */
function endpointOptions(endpoint: string): ClientOptions {
  if (!endpoint) return {}
  const { hostname, port, protocol } = new URL(endpoint)
  return {
    endpoint: hostname,
    port: Number(port),
    tls: protocol === 'https:',
    useBinaryProtocol: false,
    fallbackHosts: [],
  }
}
