import { defineConfig } from '@playwright/test'
import { launchOptions } from '../scripts/lib/chromium.mjs'

export default defineConfig({
  testDir: '.',
  outputDir: '../test-results',
  fullyParallel: true,
  forbidOnly: Boolean(process.env.CI),
  // A shared machine may stall once; a fault fails every time.
  retries: process.env.CI ? 2 : 0,
  // Only a machine with several times the work that it can do needs as long as this.
  timeout: 120_000,
  expect: { timeout: 20_000 },
  use: {
    browserName: 'chromium',
    launchOptions: launchOptions(),
    viewport: { width: 393, height: 851 },
    deviceScaleFactor: 2,
    hasTouch: true,
    isMobile: true,
    locale: 'es-MX',
    timezoneId: 'America/Mexico_City',
    screenshot: 'only-on-failure',
    trace: 'on-first-retry',
  },
})
