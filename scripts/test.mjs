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
const args = ['run', '--project', 'journeys', '--passWithNoTests', ...filters]
const { code } = await runTool('vitest/vitest.mjs', args)
process.exit(code)
