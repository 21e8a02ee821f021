import { pathToFileURL } from 'node:url'
import { runTool, say, stop } from './run.mjs'
import { checkNode, installPackages } from './setup.mjs'

const PROJECTS = ['tsconfig.shell.json', 'tsconfig.page.json', 'tsconfig.tests.json']

const CHECKS = [
  ['format', 'prettier/bin/prettier.cjs', ['--check', '--log-level', 'warn', '.']],
  ['lint', 'oxlint/bin/oxlint', ['-c', 'oxlint.config.mjs', '--deny-warnings', '--quiet']],
  // Files, exports and packages that nothing uses.
  ['unused code', 'knip/bin/knip.js', []],
  ...PROJECTS.map((project) => [`types (${project})`, 'typescript/bin/tsc', ['-p', project]]),
]

/** Format, lint and types, side by side; shows only what is wrong. */
export async function check() {
  say('checking format, lint and types …')
  const results = await Promise.all(
    CHECKS.map(async ([name, tool, args]) => ({
      name,
      ...(await runTool(tool, args, { quiet: true })),
    })),
  )
  const failed = results.filter(({ code }) => code !== 0)
  for (const { name, output } of failed) console.error(`\n${name}:\n${output}`)
  if (failed.length > 0) stop(`not in order: ${failed.map(({ name }) => name).join(', ')}.`)
}

/** Unit tests, of one folder or of all. */
export async function unitTests(filters) {
  say('running unit tests …')
  const args = ['run', '--project', 'shell', '--project', 'page', '--passWithNoTests', ...filters]
  const { code } = await runTool('vitest/vitest.mjs', args)
  if (code !== 0) process.exit(code)
}

if (import.meta.url === pathToFileURL(process.argv[1] ?? '').href) {
  checkNode()
  await installPackages()
  await check()
  await unitTests(process.argv.slice(2))
}
