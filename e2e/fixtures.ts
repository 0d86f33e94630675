import { test as base, expect } from '@playwright/test'
import path from 'node:path'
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

interface TestFixtures {
  demo: Demo
  /** Errors of the page that a test expects; any other fails it. */
  allowedPageErrors: RegExp[]
}

export const test = base.extend<TestFixtures, { demoAddress: string }>({
  demoAddress: [
    // eslint-disable-next-line no-empty-pattern -- Playwright reads a fixture's needs off this pattern
    async ({}, provide) => {
      const server = createDemoServer({ dist: path.join(__dirname, '../dist') })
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

  page: async ({ page, allowedPageErrors }, provide) => {
    const errors: Error[] = []
    page.on('pageerror', (error) => errors.push(error))
    await provide(page)
    const unexpected = errors.filter(({ message }) => !allowedPageErrors.some((allowed) => allowed.test(message)))
    expect(unexpected, 'errors that the page did not catch').toEqual([])
  },
})

export { expect }
