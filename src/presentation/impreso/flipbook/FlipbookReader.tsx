import { useEffect, useEffectEvent, useRef, useState, type ReactNode } from 'react'
import { View } from 'react-native'
import { useReconnect } from '@/application/network/connection'
import type { FlipbookViewItem, PageData } from '@/domain/entities/flipbook'
import { useOnDemand } from '@/presentation/overlays/overlayOnDemand'
import { log } from '@/shared/lib/log'
import { errorText } from '@/shared/utils/errorText'
import { FlipbookMessage } from './FlipbookMessage'
import type { FlipbookViewProps } from './NativeFlipbookView'
import { toViewItems } from './viewItems'

/** With the libraries for gestures and animations by far the largest script of the app, and nobody needs it before. */
export const loadFlipbookView = () => import('./NativeFlipbookView')

interface FlipbookReaderProps extends Omit<FlipbookViewProps, 'onPageRetry'> {
  /** Gives the pages of the edition. It may show some of what it has before it ends. */
  loadPages: (options: { onPagesLoaded: (pages: PageData[]) => void }) => Promise<PageData[]>
  /**
   * Gives a page with the address of its full picture, where addresses are only given for the page on the screen. All
   * others lose theirs, which will not last.
   */
  refreshPage?: (page: PageData) => Promise<PageData>
  messages: { loading: string; empty: string; loadError: string }
  /** Lies over the pages, and over their loading. */
  overlay?: ReactNode
  onLoadError?: (error: unknown) => void
}

/** An edition to turn the pages of, loaded when it appears. */
export function FlipbookReader({
  loadPages,
  refreshPage,
  messages,
  overlay,
  onLoadError,
  onPageChange,
  onThumbnailPress,
  ...viewProps
}: FlipbookReaderProps) {
  const view = useOnDemand(loadFlipbookView)
  const [pages, setPages] = useState<PageData[]>([])
  const [state, setState] = useState<'loading' | 'loaded' | 'failed'>('loading')
  const [attempt, setAttempt] = useState(0)
  const openPage = useRef(0)

  const load = useEffectEvent((onPagesLoaded: (loaded: PageData[]) => void) => loadPages({ onPagesLoaded }))
  const fail = useEffectEvent((error: unknown) => onLoadError?.(error))
  useEffect(() => {
    let isCurrent = true
    const show = (loaded: PageData[]) => {
      if (isCurrent && loaded.length) setPages(loaded)
    }
    load(show).then(
      (loaded) => {
        show(loaded)
        if (isCurrent) setState('loaded')
      },
      (error: unknown) => {
        if (!isCurrent) return
        fail(error)
        setState('failed')
      },
    )
    return () => {
      isCurrent = false
    }
  }, [attempt])

  const tryAgain = () => {
    setState('loading')
    setAttempt(attempt + 1)
  }
  useReconnect(() => state === 'failed' && tryAgain())

  /** An answer for a page that the reader has left is of no use any more. */
  const put = (fresh: PageData, index: number) => {
    if (openPage.current === index) setPages((known) => known.map((page, i) => (i === index ? fresh : page)))
  }
  const open = async (index: number) => {
    openPage.current = index
    const page = pages[index]
    if (!refreshPage || !page) return
    setPages((known) => known.map((other, i) => (i === index || !other.url ? other : { ...other, url: '' })))
    if (page.url) return
    try {
      put(await refreshPage(page), index)
    } catch (error) {
      log.warn('[FlipbookReader] visible page hydration failed', { index, pageId: page.id, error: errorText(error) })
    }
  }
  const retry = refreshPage && (async (page: FlipbookViewItem, index: number) => put(await refreshPage(page), index))

  if (pages.length && view) {
    return (
      <View style={{ flex: 1 }}>
        <view.NativeFlipbookView
          {...viewProps}
          items={toViewItems(pages)}
          onPageRetry={retry}
          onPageChange={(index, count) => {
            onPageChange?.(index, count)
            void open(index)
          }}
          onThumbnailPress={(index) => {
            onThumbnailPress?.(index)
            void open(index)
          }}
        />
        {overlay}
      </View>
    )
  }
  if (pages.length || state === 'loading') {
    return (
      <FlipbookMessage kind="loading" text={messages.loading}>
        {overlay}
      </FlipbookMessage>
    )
  }
  if (state === 'loaded') return <FlipbookMessage kind="empty" text={messages.empty} />
  return <FlipbookMessage kind="error" text={messages.loadError} onRetry={tryAgain} />
}
