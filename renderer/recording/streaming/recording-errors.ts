/** The streaming server refused or failed something. */
export class ServerError extends Error {
  override readonly name = 'ServerError'
}

/** The connection failed, or an answer stayed away. */
export class NetworkError extends Error {
  override readonly name = 'NetworkError'
}

/** Something was asked at the wrong moment, or what it waited for has ended. */
export class LogicError extends Error {
  override readonly name = 'LogicError'
}
