import { defineConfig } from '@playwright/test'

export default defineConfig({
  testDir: 'e2e',
  testMatch: '*.spec.ts',
  fullyParallel: true,
  workers: 4,
  // A test that passes only in the retry is reported as flaky.
  retries: process.env.CI ? 1 : 0,
  timeout: 60_000,
  expect: { timeout: 15_000 },
  reporter: [['list']],
  // Traces slow every test, so only a retry records one. Use `--trace on` to record all.
  use: { viewport: { width: 390, height: 844 }, locale: 'en-GB', trace: 'on-first-retry' },
})
