import { defineConfig } from '@playwright/test';
import { findBrowser } from './scripts/findBrowser.ts';
import { findPort } from './scripts/findPort.ts';

// The workers load this file as well and must find the same service.
process.env.SANDBOX_PORT ??= String(await findPort());
const port = process.env.SANDBOX_PORT;
const clientFolder: string = process.env.CLIENT_DIR ?? 'dist/test';

export default defineConfig({
  testDir: 'e2e',
  testMatch: '**/*.test.ts',
  // These need no browser and have a configuration of their own.
  testIgnore: '**/e2e/phone/**',
  outputDir: 'test-results/journeys',
  fullyParallel: true,
  // A single file run beside other work leaves room for it; `npm test` takes the whole machine.
  workers: Number(process.env.WORKERS ?? 3),
  // On the shared machine of a landing a press can come too late; what needed a second run is named.
  retries: process.env.CI ? 2 : 0,
  // The longest take 25 seconds, and more on a busy machine; those that need more still say so themselves.
  timeout: 60_000,
  expect: { timeout: 7_000 },
  reporter: 'list',
  use: {
    // Otherwise a field that is never found is reported only when the journey's whole time is up.
    actionTimeout: 30_000,
    viewport: { width: 375, height: 812 },
    hasTouch: true,
    locale: 'en-US',
    timezoneId: 'Asia/Riyadh',
    // The head office of the demo's company.
    geolocation: { latitude: 24.7136, longitude: 46.6753, accuracy: 10 },
    permissions: ['geolocation'],
    screenshot: 'only-on-failure',
    trace: process.env.TRACE ? 'on' : 'off',
    launchOptions: { executablePath: findBrowser() },
  },
  webServer: {
    command: `node scripts/build.ts web --out=${clientFolder} --device-hooks --if-stale && node sandbox/main.ts`,
    env: { PORT: port, CLIENT_DIR: clientFolder },
    url: `http://127.0.0.1:${port}/build-settings.js`,
    timeout: 180_000,
    reuseExistingServer: false,
  },
});
