import { fileURLToPath } from 'node:url';
import { defineConfig } from 'vitest/config';
import app from './app.json' with { type: 'json' };

const path = (name: string) => fileURLToPath(new URL(name, import.meta.url));

export default defineConfig({
  define: { __DEV__: 'false' },
  resolve: {
    alias: { '@': path('./src'), 'react-native': 'react-native-web' },
    // The browser's twins of the device facilities run under test.
    extensions: ['.web.tsx', '.web.ts', '.tsx', '.ts', '.mjs', '.js', '.json'],
  },
  test: {
    include: ['src/**/*.test.{ts,tsx}', 'sandbox/**/*.test.ts', 'scripts/**/*.test.ts'],
    environment: 'node',
    // Whole worlds of the local service need their time while the machine is busy.
    testTimeout: 30_000,
    setupFiles: ['scripts/browserEvents.ts', 'scripts/phoneEngine/limitTests.ts'],
    env: { TZ: 'Asia/Riyadh', EXPO_PUBLIC_VERSION: app.expo.version },
    // Packages that import react-native must go through the alias above too.
    server: { deps: { inline: [/@react-navigation/] } },
  },
});
