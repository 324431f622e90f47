import { globSync, readFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import { defineConfig } from 'vitest/config';
import app from './app.json' with { type: 'json' };

const path = (name: string) => fileURLToPath(new URL(name, import.meta.url));

const clientTests = globSync('src/**/*.test.{ts,tsx}', { cwd: path('.') });

/** They replace modules, or count on modules that nobody has used yet. */
const isolatedTests = clientTests.filter(
  (file) =>
    ['src/data/store.test.ts', 'src/platform/shared/pickedFiles.test.ts'].includes(file) ||
    /\bvi\.(doMock|mock)\(/.test(readFileSync(path(file), 'utf8')),
);

const clientSetup = ['scripts/unitTests/browserEvents.ts', 'scripts/unitTests/limitEngineOnce.ts'];

export default defineConfig({
  define: { __DEV__: 'false' },
  resolve: {
    alias: { '@': path('./src'), 'react-native': 'react-native-web' },
    // The browser's twins of the device facilities run under test.
    extensions: ['.web.tsx', '.web.ts', '.tsx', '.ts', '.mjs', '.js', '.json'],
  },
  test: {
    environment: 'node',
    // Whole worlds of the local service need their time while the machine is busy.
    testTimeout: 30_000,
    env: { TZ: 'Asia/Riyadh', EXPO_PUBLIC_VERSION: app.expo.version },
    // Packages that import react-native must go through the alias above too.
    server: { deps: { inline: [/@react-navigation/] } },
    // Starting a process and loading the modules takes longer than most files' tests: files share both.
    projects: [
      {
        extends: true,
        test: {
          name: 'client',
          include: clientTests.filter((file) => !isolatedTests.includes(file)),
          isolate: false,
          setupFiles: [
            ...clientSetup,
            'scripts/unitTests/undoStubs.ts',
            'scripts/unitTests/forgetPerson.ts',
          ],
        },
      },
      {
        extends: true,
        test: {
          name: 'client, isolated',
          include: isolatedTests,
          setupFiles: clientSetup,
        },
      },
      {
        extends: true,
        test: {
          name: 'service and scripts',
          include: ['sandbox/**/*.test.ts', 'scripts/**/*.test.ts'],
          isolate: false,
          setupFiles: ['scripts/unitTests/browserEvents.ts', 'scripts/unitTests/undoStubs.ts'],
        },
      },
    ],
  },
});
