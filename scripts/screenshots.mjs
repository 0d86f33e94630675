// Takes a picture of the built app: node scripts/screenshots.mjs /deportes --size 360x640 --out deportes.png
// An address with http:// is opened as it is; a path, on a demo newspaper of its own, whose clock DEMO_NOW may set.
import path from 'node:path'
import util from 'node:util'
import { chromium } from '@playwright/test'
import { require as requireTypeScript } from 'tsx/cjs/api'
import { launchOptions } from './lib/chromium.mjs'
import { root } from './lib/run.mjs'

const { values, positionals } = util.parseArgs({
  allowPositionals: true,
  options: {
    size: { type: 'string', default: '393x851' },
    out: { type: 'string', default: 'screenshot.png' },
    wait: { type: 'string', default: '500' },
    full: { type: 'boolean', default: false },
  },
})
const [place = '/'] = positionals
const [width, height] = values.size.split('x').map(Number)

const { createDemoServer } = requireTypeScript('../demo/server.ts', import.meta.url)
const { clockFrom } = requireTypeScript('../demo/clock.ts', import.meta.url)
const server = createDemoServer({ dist: path.join(root, 'dist'), now: clockFrom() })
const browser = await chromium.launch(launchOptions())
try {
  const baseURL = await server.listen({ port: 0, host: '127.0.0.1' })
  const page = await browser.newPage({
    baseURL,
    viewport: { width, height },
    deviceScaleFactor: 2,
    hasTouch: true,
    isMobile: true,
    locale: 'es-MX',
    timezoneId: 'America/Mexico_City',
  })
  // Otherwise the question about cookies stands over the screen.
  await page.addInitScript(() => localStorage.setItem('cookie-consent-accepted', 'accepted'))
  page.on('pageerror', (error) => console.error(error.message))
  await page.goto(place, { waitUntil: 'networkidle' })
  await page.waitForTimeout(Number(values.wait))
  await page.screenshot({ path: values.out, fullPage: values.full })
  console.log(values.out)
} finally {
  await browser.close()
  await server.close()
}
