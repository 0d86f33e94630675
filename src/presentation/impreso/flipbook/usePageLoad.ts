import { useEffect, useEffectEvent, useState } from 'react'
import { useReconnect } from '@/application/network/connection'
import type { FlipbookViewItem } from '@/domain/entities/flipbook'
import { FLIPBOOK_LAYOUT } from '@/presentation/theme/layoutTokens'
import { log } from '@/shared/lib/log'
import { errorText } from '@/shared/utils/errorText'
import type { Size } from './geometry'

/** "late" has not arrived in time and may still come; "broken" never will. */
type LoadState = 'loading' | 'loaded' | 'late' | 'broken'

export interface PageLoadOptions {
  pageData: FlipbookViewItem
  index: number
  onLoadStart?: () => void
  /** With the page's width over its height, or that of both. */
  onLoadEnd?: (index: number, ratio: number) => void
  onError?: (error: Error, index: number) => void
  /** Runs before a page that failed is loaded again. */
  onRetry?: (page: FlipbookViewItem, index: number) => Promise<unknown>
}

/** How far the pictures of one page have come. */
export function usePageLoad({ pageData, index, onLoadStart, onLoadEnd, onError, onRetry }: PageLoadOptions) {
  const [state, setState] = useState<LoadState>('loading')
  const [isRetrying, setIsRetrying] = useState(false)
  const [attempt, setAttempt] = useState(0)
  const isSpread = Boolean(pageData.isDoubleCombined && pageData.urlRight)

  const begin = useEffectEvent(() => onLoadStart?.())
  const giveUp = useEffectEvent(() => {
    setState('late')
    onError?.(new Error(`Timed out loading page ${index + 1}`), index)
  })
  useEffect(() => {
    if (state !== 'loading') return
    begin()
    const timer = setTimeout(() => giveUp(), FLIPBOOK_LAYOUT.pageLoadTimeoutMs)
    return () => clearTimeout(timer)
  }, [state, attempt])

  const hasFailed = state === 'late' || state === 'broken'
  const retry = async () => {
    setState('loading')
    setIsRetrying(true)
    const prepare = async () => onRetry?.(pageData, index)
    try {
      await prepare()
      setAttempt((count) => count + 1)
    } catch (error) {
      log.warn('[FlipbookPage] Page retry failed', { pageIndex: index, pageId: pageData.id, error: errorText(error) })
      setState('broken')
    }
    setIsRetrying(false)
  }
  useReconnect(() => {
    if (hasFailed) void retry()
  })

  return {
    isLoading: state === 'loading',
    hasFailed,
    isRetrying,
    /** Goes up with each retry, so that the pictures are asked for afresh. */
    attempt,

    loaded(side: 'left' | 'right', { width, height }: Size) {
      // A double page is there with its second half.
      if (isSpread && side === 'left') return
      setState((current) => (current === 'broken' ? current : 'loaded'))
      onLoadEnd?.(index, ((isSpread ? 2 : 1) * width) / height)
    },

    failed(side: 'left' | 'right', error: unknown) {
      const place = isSpread ? ` ${side.toUpperCase()}` : ''
      const address = (side === 'left' ? pageData.url : pageData.urlRight) ?? ''
      log.error(`[FlipbookPage] ❌ Page ${index}${place}: Load error`, error, `URL: ${address.slice(0, 80)}`)
      setState('broken')
      onError?.(new Error(`Failed to load page ${index + 1}`), index)
    },

    retry,
  }
}

export type PageLoad = ReturnType<typeof usePageLoad>
