/*
 * Runs the phone journeys against one sandbox service, which is started after the phone's bundle
 * has been built if stale.
 */
import { defineConfig } from '@playwright/test';
import { findPort } from '../../scripts/findPort.ts';

// The workers load this file as well and must find the same service.
process.env.SANDBOX_PORT ??= String(await findPort());
/**
 * A worker inherits the variable from the main process, so the assignment above keeps the port
 * already chosen there.
 */
const port = process.env.SANDBOX_PORT;

export default defineConfig({
  testDir: '.',
  testMatch: '*.test.ts',
  outputDir: '../../test-results/phone',
  fullyParallel: true,
  workers: Number(process.env.WORKERS ?? 3),
  retries: process.env.CI ? 1 : 0,
  timeout: 60_000,
  reporter: 'list',
  webServer: {
    command: 'node e2e/phone/buildBundle.ts --if-stale && node sandbox/main.ts',
    cwd: '../..',
    env: { PORT: port },
    url: `http://127.0.0.1:${port}/build-settings.js`,
    timeout: 180_000,
    reuseExistingServer: false,
  },
});
