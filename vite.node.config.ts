import { builtinModules } from 'node:module'
import { defineConfig } from 'vite'
import { settingsDefine } from './scripts/settings-define.mjs'

const builtin = [...builtinModules, /^node:/]

// What runs outside the page: `--mode main` and `--mode bridge` are the shell,
// `--mode dev` the Chromium host and the local service.
export default defineConfig(({ mode }) => {
  const shared = {
    define: settingsDefine(),
    resolve: { conditions: ['node'] },
    ssr: { noExternal: true as const, target: 'node' as const },
  }
  if (mode === 'bridge') {
    return {
      ...shared,
      build: {
        ssr: 'bridge/index.ts',
        outDir: 'dist/bridge',
        target: 'es2023',
        rolldownOptions: {
          external: ['electron'],
          output: { format: 'cjs', entryFileNames: 'index.js' },
        },
      },
    }
  }
  if (mode === 'main') {
    return {
      ...shared,
      build: {
        ssr: 'main/index.ts',
        outDir: 'dist/main',
        target: 'node20',
        rolldownOptions: {
          external: ['electron', ...builtin],
          output: { format: 'cjs', entryFileNames: 'index.cjs' },
        },
      },
    }
  }
  return {
    ...shared,
    ssr: { target: 'node' as const },
    build: {
      ssr: true,
      outDir: 'dist/dev',
      target: 'node20',
      rolldownOptions: {
        input: { host: 'dev/host/index.ts', service: 'dev/service/index.ts' },
        external: ['electron', ...builtin],
        output: { format: 'es', entryFileNames: '[name].js' },
      },
    },
  }
})
