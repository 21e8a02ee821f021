import { mkdirSync, writeFileSync } from 'node:fs'
import path, { join } from 'node:path'
import { afterEach, describe, expect, test, vi } from 'vitest'
import { app } from '../testing/electron.ts'
import { temporaryFolder } from '../testing/temporary-folder.ts'
import { placeInFolder, resolveInterfaceFile } from './app-scheme.ts'
import { isTrustedOrigin } from './trusted-origin.ts'

describe.each([
  ['POSIX', path.posix, '/app/dist/renderer'],
  ['Windows', path.win32, 'C:\\app\\dist\\renderer'],
])('under the path rules of %s', (_system, rules, folder) => {
  test.each([
    ['app://kivo/index.html', ['index.html']],
    ['app://kivo/assets/a%20b.js?v=2', ['assets', 'a b.js']],
    ['app://kivo//assets//a.js', ['assets', 'a.js']],
    ['app://kivo/..%2F..%2Fmain%2Findex.cjs', ['main', 'index.cjs']],
    ['app://kivo/assets/..%5C..%5C..%5Cmain%5Cindex.cjs', ['main', 'index.cjs']],
    ['app://kivo/%5C%5Cserver%5Cshare', ['server', 'share']],
    ['app://kivo/C:%5Cmain', ['C:', 'main']],
  ])('%s stays in the folder', (address, place) => {
    expect(placeInFolder(folder, address, rules)).toBe(rules.join(folder, ...place))
  })
})

function createInterface() {
  const root = temporaryFolder()
  mkdirSync(join(root, 'renderer/assets'), { recursive: true })
  for (const file of ['secret', 'renderer/index.html', 'renderer/assets/a b.js']) {
    writeFileSync(join(root, file), '')
  }
  return join(root, 'renderer')
}

test.each([
  ['app://kivo/', 'index.html'],
  ['app://kivo/signin?next=1', 'index.html'],
  ['app://kivo/assets', 'index.html'],
  ['app://kivo/assets/a%20b.js?v=2', 'assets/a b.js'],
  ['app://kivo/..%2Fsecret', 'index.html'],
  ['app://kivo/%00', 'index.html'],
])('%s serves %s', async (address, file) => {
  const folder = createInterface()
  expect(await resolveInterfaceFile(folder, address)).toBe(join(folder, file))
})

test('an address that cannot be decoded fails', async () => {
  await expect(resolveInterfaceFile('', 'app://kivo/%E0%A4')).rejects.toThrow('malformed')
})

afterEach(() => {
  vi.unstubAllEnvs()
  app.isPackaged = false
})

test.each([
  ['app://kivo/note/1', true],
  ['app://kivo', true],
  ['app://other/', false],
  ['https://kivo/', false],
  ['http://localhost:5173/note', true],
  // A text comparison would take this one for the development server.
  ['http://localhost:5173.example/', false],
  ['about:blank', false],
  ['', false],
])('%s is trusted: %s', (address, expected) => {
  vi.stubEnv('DEV_SERVER_URL', 'http://localhost:5173')
  expect(isTrustedOrigin(address)).toBe(expected)
})

test('a release does not trust a development server', () => {
  vi.stubEnv('DEV_SERVER_URL', 'http://localhost:5173')
  app.isPackaged = true
  expect(isTrustedOrigin('http://localhost:5173/')).toBe(false)
})
