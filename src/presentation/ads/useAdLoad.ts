import { useEffect, useState } from 'react'

export type AdError = Error & { code?: string }

interface Load {
  attempt: number
  /** Since an ad last came. */
  retries: number
  failure?: AdError
}

/**
 * Follows a banner's loading. After a failure it waits as long as `retryDelay` says; undefined gives up. The banner is
 * mounted while there is no `failure`, with `attempt` as its key: another key asks for another ad.
 */
export function useAdLoad(retryDelay: (error: AdError, retriesMade: number) => number | undefined) {
  const [{ attempt, retries, failure }, setLoad] = useState<Load>({ attempt: 0, retries: 0 })
  const delay = failure && retryDelay(failure, retries)

  useEffect(() => {
    if (delay === undefined) return
    const timer = setTimeout(() => setLoad({ attempt: attempt + 1, retries: retries + 1 }), delay)
    return () => clearTimeout(timer)
  }, [attempt, retries, delay])

  return {
    attempt,
    failure,
    hasGivenUp: failure !== undefined && delay === undefined,
    onLoaded: () => setLoad((load) => (load.retries ? { attempt: load.attempt, retries: 0 } : load)),
    onFailed: (error: AdError) => setLoad({ attempt, retries, failure: error }),
  }
}
