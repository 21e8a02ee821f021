import { pathToFileURL } from 'node:url'

// The local service in a process of its own, for one upload: how quick it is must not depend on what
// the ones before have left in its memory. Its built module is named on the command line.
const { startService } = await import(pathToFileURL(process.argv[2]).href)
const service = await startService({ apiPort: 0, sitePort: 0 })
process.send({ url: service.apiUrl, token: service.signIn() })
process.once('disconnect', () => process.exit())
