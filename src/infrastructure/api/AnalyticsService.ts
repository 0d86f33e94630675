import type { AnalyticsEvent } from '@/domain/entities/analytics'
import { ANALYTICS_CONSTANTS } from '@/shared/config/analyticsConstants'
import { appVersion, setting } from '@/shared/config/settings'
import { log } from '@/shared/lib/log'
import { fetchWithTimeout } from '@/shared/utils/fetchWithTimeout'
import { isTimeoutError } from '@/shared/utils/networkErrors'
import { readList, readNumber, readRecord, readText } from '@/shared/utils/read'

interface AnalyticsClientConfig {
  apiUrl: string
  apiKey: string
  /** Records a request. */
  batchSize: number
  retryAttempts: number
  /** Before the second attempt; each later wait is twice as long. */
  retryDelay: number
}

export interface SyncResult {
  success: boolean
  /** What the back end accepted. */
  processedEvents: number
  errors?: string[]
}

const POST_TIMEOUT_MS = 15_000
const READ_TIMEOUT_MS = 5000

/** The back end of the newspaper's own analytics. */
export class AnalyticsAPIService {
  private readonly waits = new Set<() => void>()

  constructor(private readonly config: AnalyticsClientConfig) {}

  /** Never rejects. One batch that fails does not hold up the others. */
  async syncEvents(events: AnalyticsEvent[]): Promise<SyncResult> {
    const errors: string[] = []
    let processedEvents = 0
    for (const batch of this.createBatches(events, this.config.batchSize)) {
      try {
        const result = await this.sendBatch(batch)
        processedEvents += result.processedEvents
        errors.push(...(result.errors ?? []))
      } catch (error) {
        errors.push(`Batch failed: ${String(error)}`)
      }
    }
    return { success: errors.length === 0, processedEvents, ...(errors.length && { errors }) }
  }

  async sendBatch(events: AnalyticsEvent[]): Promise<SyncResult> {
    const url = `${this.config.apiUrl}/analytics/events`
    try {
      if (!this.config.apiUrl) throw new Error('ANALYTICS_BASE_URL is not configured')
      const response = await fetchWithTimeout(url, {
        method: 'POST',
        timeout: POST_TIMEOUT_MS,
        headers: {
          'Content-Type': 'application/json',
          ...this.authorization(),
          'X-App-Version': appVersion || '1.0.0',
        },
        body: JSON.stringify({ events, timestamp: Date.now(), batchId: this.generateBatchId() }),
      })
      if (!response.ok) throw new Error(`HTTP ${response.status}: ${response.statusText}`)
      const warnings = readList(readRecord(await response.json()).warnings, (warning) => readText(warning) || null)
      return { success: true, processedEvents: events.length, ...(warnings.length && { errors: warnings }) }
    } catch (error) {
      if (isTimeoutError(error)) throw new Error('Timeout en analytics/events')
      if (!/^HTTP \d{3}:/.test((error as Error).message)) {
        log.error('[AnalyticsAPIService] unexpected error sending analytics batch', { url, err: error })
      }
      throw error
    }
  }

  /** Sends the whole list until it arrives without an error, as often as the configuration says. */
  async retrySync(events: AnalyticsEvent[], attempt = 1): Promise<SyncResult> {
    const { retryAttempts, retryDelay } = this.config
    if (attempt > retryAttempts) {
      return { success: false, processedEvents: 0, errors: ['Max retry attempts exceeded'] }
    }
    const result = await this.syncEvents(events)
    if (result.success) return result
    const isCancelled = await this.wait(retryDelay * 2 ** (attempt - 1))
    return isCancelled ? result : this.retrySync(events, attempt + 1)
  }

  async healthCheck() {
    return (await this.read('/health'))?.ok ?? false
  }

  async getConfiguration(): Promise<unknown> {
    const response = await this.read('/analytics/config')
    return response?.ok ? response.json().catch(() => null) : null
  }

  createBatches = (events: AnalyticsEvent[], size: number) =>
    Array.from({ length: Math.ceil(events.length / size) }, (_, i) => events.slice(i * size, (i + 1) * size))

  generateBatchId = () => `batch_${Date.now()}_${Math.random().toString(36).slice(2, 11)}`

  /** Ends the waits between attempts; their callers get the last result. */
  cleanup() {
    for (const cancel of this.waits) cancel()
    this.waits.clear()
  }

  private authorization = () => ({ Authorization: `Bearer ${this.config.apiKey}` })

  private async read(path: string) {
    if (!this.config.apiUrl) return null
    const options = { headers: this.authorization(), timeout: READ_TIMEOUT_MS }
    return fetchWithTimeout(this.config.apiUrl + path, options).catch(() => null)
  }

  private wait(ms: number) {
    return new Promise<boolean>((resolve) => {
      const end = (isCancelled: boolean) => {
        clearTimeout(timer)
        this.waits.delete(cancel)
        resolve(isCancelled)
      }
      const cancel = () => end(true)
      const timer = setTimeout(() => end(false), ms)
      this.waits.add(cancel)
    })
  }
}

/** Makes the one client of the process. */
export default class AnalyticsServiceFactory {
  private static instance: AnalyticsAPIService | null = null

  static createService(overrides: Partial<AnalyticsClientConfig> = {}) {
    if (this.instance) return this.instance
    const config = {
      apiUrl: setting('ANALYTICS_BASE_URL'),
      apiKey: setting('ANALYTICS_API_KEY'),
      batchSize: 10,
      retryAttempts: ANALYTICS_CONSTANTS.MAX_RETRY_ATTEMPTS,
      retryDelay: ANALYTICS_CONSTANTS.RETRY_DELAY,
      ...overrides,
    }
    if (!config.apiUrl) {
      log.warn('[AnalyticsServiceFactory] ANALYTICS_BASE_URL no configurada; network analytics deshabilitado')
    }
    if (!config.apiKey) {
      log.warn('[AnalyticsServiceFactory] apiKey no configurada; requests pueden ser rechazadas')
    }
    return (this.instance = new AnalyticsAPIService(config))
  }

  static getInstance = () => this.instance

  static destroyInstance() {
    this.instance?.cleanup()
    this.instance = null
  }
}

const timeOf = (event: AnalyticsEvent) => readNumber(event.viewStartTime ?? event.timestamp ?? event.entryTime)

/** Records of times without a connection, the newest hundred. */
export class OfflineQueueManager {
  private static instance?: OfflineQueueManager

  static getInstance() {
    return (this.instance ??= new OfflineQueueManager())
  }

  private offlineQueue: AnalyticsEvent[] = []

  enqueue(events: AnalyticsEvent[]) {
    this.offlineQueue = [...this.offlineQueue, ...events].slice(-ANALYTICS_CONSTANTS.MAX_PENDING_EVENTS)
  }

  dequeue() {
    const events = this.offlineQueue
    this.clear()
    return events
  }

  getQueueInfo() {
    const count = this.offlineQueue.length
    if (!count) return { count }
    return {
      count,
      oldestTimestamp: Math.min(Date.now(), ...this.offlineQueue.flatMap((event) => timeOf(event) ?? [])),
    }
  }

  clear() {
    this.offlineQueue = []
  }
}
