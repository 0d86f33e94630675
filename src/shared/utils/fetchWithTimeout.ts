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

/** Every request of the app. Reading the answer's body is not timed. */
export async function fetchWithTimeout(target: RequestInfo | URL, options: RequestOptions = {}) {
  const { timeout = 30_000, maxContentLengthBytes, ...init } = options
  const controller = new AbortController()
  const timer = timeout ? setTimeout(() => controller.abort(), timeout) : undefined
  try {
    const response = await fetch(target, { ...init, signal: controller.signal })
    const declared = Number(response.headers.get('content-length'))
    if (maxContentLengthBytes !== undefined && declared > maxContentLengthBytes) {
      throw new FetchResponseTooLargeError(declared, maxContentLengthBytes)
    }
    return response
  } catch (error) {
    // Each platform names a cancelled request differently, and only the timer cancels this one.
    if (controller.signal.aborted) throw new Error(`Request timeout after ${timeout}ms`)
    if (error instanceof TypeError && BROWSER_OFFLINE.test(error.message)) {
      throw new TypeError('Network request failed', { cause: error })
    }
    throw error
  } finally {
    clearTimeout(timer)
  }
}
