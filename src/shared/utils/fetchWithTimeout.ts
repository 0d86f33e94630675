import { BODY_TIMEOUT_MS, watchBody } from '@/platform/answerBody'

export interface RequestOptions extends Omit<RequestInit, 'signal'> {
  /** Milliseconds until the answer's head must be there; 0 waits as long as the phone does. */
  timeout?: number
  /** Refuses an answer that declares a larger size. */
  maxContentLengthBytes?: number
}

export class FetchResponseTooLargeError extends Error {
  name = 'FetchResponseTooLargeError'

  constructor(
    readonly contentLengthBytes: number,
    readonly maxContentLengthBytes: number,
  ) {
    super(`Response too large: ${contentLengthBytes} bytes exceeds ${maxContentLengthBytes} bytes`)
  }
}

/** How the browsers say that there is no connection. */
const BROWSER_OFFLINE = /^(Failed to fetch|Load failed|NetworkError)/

/** What the reader sends is answered in a few words, and they stand waiting for them. */
const RECEIPT_TIMEOUT_MS = 20_000

function failOffline(cause: unknown): never {
  throw new TypeError('Network request failed', { cause })
}

/** Every request of the app. Whichever way the answer's body is read, that ends in time too. */
export async function fetchWithTimeout(target: RequestInfo | URL, options: RequestOptions = {}) {
  const { timeout = 30_000, maxContentLengthBytes, ...init } = options
  const controller = new AbortController()
  const request = fetch(target, { ...init, signal: controller.signal }).catch((error: unknown) => {
    if (error instanceof TypeError && BROWSER_OFFLINE.test(error.message)) failOffline(error)
    throw error
  })
  const response = await inTime(() => request, timeout, controller)

  const declared = Number(response.headers.get('content-length'))
  if (maxContentLengthBytes !== undefined && declared > maxContentLengthBytes) {
    controller.abort()
    throw new FetchResponseTooLargeError(declared, maxContentLengthBytes)
  }

  const bodyTimeout = (init.method ?? 'GET') === 'GET' ? BODY_TIMEOUT_MS : RECEIPT_TIMEOUT_MS
  const guard =
    <T>(read: () => Promise<T>) =>
    () =>
      inTime((goOn) => read.call(watchBody(response, goOn)).catch(failOffline), bodyTimeout, controller)
  response.text = guard(response.text)
  response.arrayBuffer = guard(response.arrayBuffer)
  response.json = async () => JSON.parse(await response.text())
  return response
}

/**
 * Cancels a request that takes too long; its time begins anew whenever it goes on. It fails at once and in our words: each
 * platform names a cancelled request differently, and the phone hands out what has come of its body as if that were all.
 */
function inTime<T>(work: (goOn: () => void) => Promise<T>, ms: number, request: AbortController) {
  return new Promise<T>((resolve, reject) => {
    let timer: ReturnType<typeof setTimeout> | undefined
    const giveUp = () => {
      reject(new Error(`Request timeout after ${ms}ms`))
      request.abort()
    }
    const goOn = () => {
      clearTimeout(timer)
      if (ms) timer = setTimeout(giveUp, ms)
    }
    goOn()
    work(goOn)
      .then(resolve, reject)
      .finally(() => clearTimeout(timer))
  })
}
