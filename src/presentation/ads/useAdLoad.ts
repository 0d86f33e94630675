import { useEffect, useState } from 'react'

export type AdError = Error & { code?: string }

/**
 * Follows a banner's loading. After a failure it waits as long as `retryDelay` says; undefined gives up. The banner is
 * mounted while there is no `failure`, with `attempt` as its key: another key asks for another ad.
 */
export function useAdLoad(retryDelay: (error: AdError, retriesMade: number) => number | undefined) {
  const [{ attempt, failure }, setLoad] = useState<{ attempt: number; failure?: AdError }>({ attempt: 0 })
  const delay = failure && retryDelay(failure, attempt)

  useEffect(() => {
    if (delay === undefined) return
    const timer = setTimeout(() => setLoad({ attempt: attempt + 1 }), delay)
    return () => clearTimeout(timer)
  }, [attempt, delay])

  return {
    attempt,
    failure,
    hasGivenUp: failure !== undefined && delay === undefined,
    onFailed: (error: AdError) => setLoad({ attempt, failure: error }),
  }
}
