import { availableParallelism } from 'node:os';
import { defineConfig } from '@playwright/test';

export default defineConfig({
  testDir: 'e2e',
  testMatch: '*.walk.ts',
  timeout: 60_000,
  // What a busy machine has held up gets another try, and is listed as flaky.
  retries: 1,
  // Of the cores that this run may use, not of all that the machine has.
  workers: Math.ceil(availableParallelism() * 0.75),
  fullyParallel: true,
  reporter: [['list']],
  use: {
    viewport: { width: 390, height: 844 },
    locale: 'en-GB',
    screenshot: 'only-on-failure',
    launchOptions: { executablePath: process.env.CHROMIUM_PATH },
  },
});
