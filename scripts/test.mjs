import { availableParallelism } from 'node:os'
import { build } from './build.mjs'
import { check, unitTests } from './check.mjs'
import { runTool, say } from './run.mjs'
import { checkNode, installChromium, installPackages } from './setup.mjs'

// `npm test` runs everything, `npm test library` the unit tests and journeys of that folder.
const filters = process.argv.slice(2)

checkNode()
await installPackages()
await installChromium()
if (filters.length === 0) await check()
await build()
await unitTests(filters)
say('running the journeys in the real window …')
// A window takes several processors for itself; more of them at once only slow each other down.
const windows = Math.max(1, Math.floor(availableParallelism() / 2))
const args = ['run', '--project', 'journeys', '--passWithNoTests', `--maxWorkers=${windows}`]
const { code } = await runTool('vitest/vitest.mjs', [...args, ...filters])
process.exit(code)
