import { test as base, expect, type Page } from '@playwright/test'
import path from 'node:path'
import sharp from 'sharp'
import { createDemoServer } from '../demo/server'

/** What the next answers of a route do; see the demo newspaper's control address. */
interface Answer {
  /** How many answers, 1 unless told; 0 for all until `recover`. */
  times?: number
  status?: number
  delay?: number
  drop?: boolean
  empty?: boolean
  body?: string
  change?: Record<string, unknown>
}

interface ReceivedRequest {
  method: string
  path: string
  query: Record<string, string>
  headers: Record<string, string>
}

/** The newspaper that the page reads, and its moods. */
class Demo {
  constructor(readonly address: string) {}

  private async control<T>(method: string, route: string, body?: object): Promise<T> {
    const response = await fetch(`${this.address}/control/${route}`, {
      method,
      ...(body && { headers: { 'content-type': 'application/json' }, body: JSON.stringify(body) }),
    })
    if (!response.ok) throw new Error(`${method} /control/${route}: ${response.status} ${await response.text()}`)
    return (await response.json()) as T
  }

  answer = (route: string, answer: Answer) => this.control('POST', 'answers', { route, ...answer })
  recover = () => this.control('DELETE', 'answers')
  requests = (route = '/') =>
    this.control<ReceivedRequest[]>('GET', `requests?${new URLSearchParams({ route }).toString()}`)
  setClock = (now: Date) => this.control('PUT', 'clock', { now: now.toISOString() })
  setAppVersion = (version: object) => this.control('PUT', 'app-version', version)
  reset = () => this.control('POST', 'reset')
}

/** The runs look at no picture closely, and no page of the printed edition. */
const plainPicture = (width: number, height: number) =>
  sharp({ create: { width, height, channels: 3, background: '#8fa3b0' } })
    .jpeg()
    .toBuffer()

/** Waits until the device has written something down, which it does a moment after showing it. */
export const keepsOnDevice = (page: Page, text: string) =>
  expect.poll(() => page.evaluate(() => Object.values(localStorage).join())).toContain(text)

interface TestFixtures {
  demo: Demo
  /** Errors of the page that a test expects; any other fails it. */
  allowedPageErrors: RegExp[]
  /** The reader has answered the question about cookies and ads on an earlier visit. */
  hasDecidedOnAds: boolean
}

export const test = base.extend<TestFixtures, { demoAddress: string }>({
  demoAddress: [
    // eslint-disable-next-line no-empty-pattern -- Playwright reads a fixture's needs off this pattern
    async ({}, provide) => {
      const server = createDemoServer({
        dist: path.join(__dirname, '../dist'),
        renderPicture: (_name, width) => plainPicture(width, Math.round(width / 1.5)),
        imprimir: (_page, _sheet, isThumbnail) => (isThumbnail ? plainPicture(100, 160) : plainPicture(1000, 1600)),
      })
      await provide(await server.listen({ port: 0, host: '127.0.0.1' }))
      await server.close()
    },
    { scope: 'worker' },
  ],

  demo: [
    async ({ demoAddress }, provide) => {
      const demo = new Demo(demoAddress)
      await demo.reset()
      await provide(demo)
    },
    { auto: true },
  ],

  baseURL: ({ demoAddress }, provide) => provide(demoAddress),

  allowedPageErrors: [[], { option: true }],

  hasDecidedOnAds: [true, { option: true }],

  page: async ({ page, allowedPageErrors, hasDecidedOnAds }, provide) => {
    if (hasDecidedOnAds) {
      await page.addInitScript(() => {
        if (window === window.top) localStorage.setItem('cookie-consent-accepted', 'accepted')
      })
    }
    const errors: Error[] = []
    page.on('pageerror', (error) => errors.push(error))
    await provide(page)
    const unexpected = errors.filter(({ message }) => !allowedPageErrors.some((allowed) => allowed.test(message)))
    expect(unexpected, 'errors that the page did not catch').toEqual([])
  },
})

export { expect }
