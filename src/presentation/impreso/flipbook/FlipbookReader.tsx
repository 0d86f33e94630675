import { useEffect, useEffectEvent, useLayoutEffect, useRef, useState, type ReactNode } from 'react'
import { View } from 'react-native'
import { useReconnect } from '@/application/network/connection'
import type { FlipbookViewItem, PageData } from '@/domain/entities/flipbook'
import { useOnDemand } from '@/presentation/overlays/overlayOnDemand'
import { log } from '@/shared/lib/log'
import { errorText } from '@/shared/utils/errorText'
import { FlipbookMessage } from './FlipbookMessage'
import type { NativeFlipbookViewProps } from './NativeFlipbookView'

/** With the libraries for gestures and animations by far the largest script of the app, and nobody needs it before. */
export const loadFlipbookView = () => import('./NativeFlipbookView')

const DEFAULT_MESSAGES = {
  loading: 'Cargando flipbook...',
  empty: 'No hay páginas disponibles.',
  loadError: 'No pudimos cargar el flipbook. Intenta de nuevo más tarde.',
}

interface EditionProps {
  /** Names the edition: another one is loaded afresh. */
  sourceKey: string
  /** Gives the pages of the edition. It may show some of what it has before it ends. */
  loadPages: (options: { onPagesLoaded: (pages: PageData[]) => void }) => Promise<PageData[]>
  /** Gives a page with the address of its full picture, where addresses are only given for the page on the screen. */
  refreshPage?: (page: PageData, index: number) => Promise<PageData | null>
  /** False where addresses do not last: all pages lose theirs but the one on the screen. */
  retainHydratedPages?: boolean
  messages?: Partial<typeof DEFAULT_MESSAGES>
  nativeFlipbookProps?: Omit<NativeFlipbookViewProps, 'pages' | 'testID'>
  /** Lies over the pages, and over their loading. */
  progressOverlay?: ReactNode
  onLoadError?: (error: unknown) => void
  testID?: string
}

interface FlipbookReaderProps extends EditionProps {
  visible: boolean
  /** What belongs to the last edition can go: another one is about to load, or none is shown any more. */
  onReset?: () => void
}

/** An edition to turn the pages of, loaded when it appears. */
export function FlipbookReader({ visible, onReset, ...edition }: FlipbookReaderProps) {
  const { sourceKey } = edition
  const reset = useEffectEvent(() => onReset?.())
  // Ahead of the edition's own effects, which load it.
  useLayoutEffect(() => {
    reset()
  }, [visible, sourceKey])
  return visible && <Edition key={sourceKey} {...edition} />
}

function Edition({
  sourceKey,
  loadPages,
  refreshPage,
  retainHydratedPages = true,
  messages: ownMessages,
  nativeFlipbookProps = {},
  progressOverlay,
  onLoadError,
  testID,
}: EditionProps) {
  const messages = { ...DEFAULT_MESSAGES, ...ownMessages }
  const view = useOnDemand(loadFlipbookView)
  const [pages, setPages] = useState<PageData[]>([])
  const [state, setState] = useState<'loading' | 'loaded' | 'failed'>('loading')
  const [attempt, setAttempt] = useState(0)
  const openPage = useRef(nativeFlipbookProps.initialPage ?? 0)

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
  const put = (fresh: PageData | null, index: number) => {
    if (fresh && openPage.current === index) setPages((known) => known.map((page, i) => (i === index ? fresh : page)))
  }
  const open = async (index: number) => {
    openPage.current = index
    const page = pages[index]
    if (!refreshPage || !page) return
    if (!retainHydratedPages) {
      setPages((known) => known.map((other, i) => (i === index || !other.url ? other : { ...other, url: '' })))
    }
    if (page.url) return
    try {
      put(await refreshPage(page, index), index)
    } catch (error) {
      const details = { sourceKey, index, pageId: page.id, error: errorText(error) }
      log.warn('[FlipbookReader] visible page hydration failed', details)
    }
  }
  const retry = async (page: FlipbookViewItem, index: number) => {
    if (refreshPage) put(await refreshPage(page, index), index)
    else await nativeFlipbookProps.onPageRetry?.(page, index)
  }

  if (pages.length && view) {
    return (
      <View style={{ flex: 1 }}>
        <view.NativeFlipbookView
          {...nativeFlipbookProps}
          pages={pages}
          onPageRetry={retry}
          onPageChange={(index, count) => {
            nativeFlipbookProps.onPageChange?.(index, count)
            void open(index)
          }}
          onThumbnailPress={(index) => {
            nativeFlipbookProps.onThumbnailPress?.(index)
            void open(index)
          }}
          testID={testID}
        />
        {progressOverlay}
      </View>
    )
  }
  if (pages.length || state === 'loading') {
    return (
      <FlipbookMessage kind="loading" text={messages.loading}>
        {progressOverlay}
      </FlipbookMessage>
    )
  }
  if (state === 'loaded') return <FlipbookMessage kind="empty" text={messages.empty} />
  return <FlipbookMessage kind="error" text={messages.loadError} onRetry={tryAgain} />
}
