// Apart from the client, so that the build makes a chunk of its own of the replay's large code.
export { replayIntegration } from '@sentry/browser'
