import { defineConfig } from '@playwright/test'
import { options, viewport } from './options'

export default defineConfig({
  testMatch: 'takeScreenshots.ts',
  outputDir: '../../screenshots/.runner',
  fullyParallel: true,
  workers: 2,
  timeout: 0,
  reporter: [['list']],
  use: {
    actionTimeout: 15_000,
    contextOptions: { reducedMotion: 'reduce' },
    locale: options.language,
    viewport,
  },
})
