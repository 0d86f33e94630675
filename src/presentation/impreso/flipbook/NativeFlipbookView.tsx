import { useDeferredValue, useEffect, useImperativeHandle, useMemo, useRef, useState, type Ref } from 'react'
import { ScrollView, StyleSheet, View, type GestureResponderEvent } from 'react-native'
import type { FlipbookViewItem, PageData } from '@/domain/entities/flipbook'
import { colors } from '@/presentation/theme/colors'
import { FLIPBOOK_LAYOUT, RADIUS, SPACING } from '@/presentation/theme/layoutTokens'
import { featureFlags } from '@/shared/config/featureFlags'
import { BottomControls } from './BottomControls'
import { FlipbookPage, type FlipbookPageProps } from './FlipbookPage'
import { FlipbookPageZoomToolkit } from './FlipbookPageZoomToolkit'
import { calculateViewportImageRect } from './geometry'
import { KeyView } from './KeyView'
import { LegacyFlipbookPage } from './LegacyFlipbookPage'
import { OpenPageContext, PagePlace, snapAt } from './PagePlace'
import { PageTurner } from './PageTurner'
import { ResetZoomButton } from './ResetZoomButton'
import { RoundButton } from './RoundButton'
import { useAutoHide } from './useAutoHide'
import { usePageArea } from './usePageArea'
import { usePager } from './usePager'
import { useSteady } from './useSteady'
import { toViewItems } from './viewItems'
import type { FlipbookPageHandle, ZoomOptions } from './zoomEngine'
import { getZoomConfig, type FlipbookZoomConfig } from './zoomLimits'

/** Items are what lies on the screen at once: two joined pages are one of them. */
export interface NativeFlipbookViewHandle {
  /** Without effect where there is no such item. */
  goToPage: (index: number, animated?: boolean) => void
  nextPage: () => void
  previousPage: () => void
  resetZoom: () => void
  getCurrentPage: () => number
  getCurrentZoom: () => number
}

export interface NativeFlipbookViewProps
  extends ZoomOptions, Pick<FlipbookPageProps, 'onError' | 'imageCachePolicy' | 'findPicture'> {
  ref?: Ref<NativeFlipbookViewHandle>
  pages: PageData[]
  initialPage?: number
  /** Limits that differ from those of other newspapers. */
  zoomConfig?: Partial<FlipbookZoomConfig>
  enableSwipe?: boolean
  showControls?: boolean
  showThumbnails?: boolean
  showResetZoomButton?: boolean
  autoHideControls?: boolean
  /** In milliseconds after the last touch. */
  autoHideDelay?: number
  supportLandscape?: boolean
  /** Pages drawn at either side of the one on the screen. */
  preloadPages?: number
  /** The first page begins to load, and is there. */
  onLoadStart?: () => void
  onLoadEnd?: () => void
  /** The reader has turned the page, by finger, button or key. */
  onPageChange?: (index: number, count: number) => void
  /** Runs before a page that failed is loaded again. */
  onPageRetry?: (page: FlipbookViewItem, index: number) => Promise<unknown>
  onThumbnailPress?: (index: number) => void
  onZoomChange?: (scale: number) => void
  testID?: string
}

const ZoomEngine = featureFlags.ENABLE_FLIPBOOK_ZOOM_TOOLKIT ? FlipbookPageZoomToolkit : LegacyFlipbookPage

/** How far a key moves a zoomed page. */
const KEY_MOVE = 80
/** Two newspaper pages side by side, before their pictures tell. */
const SPREAD_RATIO = 1.2

/** The pages of an edition, one swipe apart, with their controls. */
export function NativeFlipbookView({
  ref,
  pages,
  initialPage = 0,
  enableZoom = true,
  enableDoubleTap = true,
  zoomConfig,
  zoomViewportMode = 'image',
  enableSwipe = true,
  showControls = true,
  showThumbnails = true,
  showResetZoomButton = true,
  autoHideControls = true,
  autoHideDelay = FLIPBOOK_LAYOUT.controlsAutoHideDelayMs,
  supportLandscape = true,
  preloadPages = 2,
  imageCachePolicy,
  findPicture,
  onLoadStart,
  onLoadEnd,
  onPageChange,
  onThumbnailPress,
  onZoomChange,
  onError,
  onPageRetry,
  testID,
}: NativeFlipbookViewProps) {
  // Joined anew, double pages would be drawn again at each turn.
  const items = useMemo(() => toViewItems(pages), [pages])
  const count = items.length
  const controls = useAutoHide({ autoHideControls, autoHideDelay })
  const [isFirstLoading, setIsFirstLoading] = useState(true)
  const [isZoomed, setIsZoomed] = useState(false)
  const [hasTwoFingers, setHasTwoFingers] = useState(false)
  const zoom = useRef<FlipbookPageHandle>(null)
  const { isLandscape, insets, top, area } = usePageArea({
    supportLandscape,
    // The page is whole again once the phone has been turned.
    onTurn: () => setIsZoomed(false),
  })

  const turned = (index: number) => {
    controls.show()
    onPageChange?.(index, count)
  }
  const pager = usePager({ initialPage, count, width: area.width, reach: preloadPages, onTurn: turned })
  // Swiping goes first: what comes into reach is drawn when there is time.
  const openPage = useDeferredValue(pager.current)

  const goToPage = (index: number, animated = true) => {
    if (!pager.goTo(index, animated)) return false
    if (isZoomed) zoom.current?.resetZoom()
    controls.show()
    return true
  }
  const turnTo = (index: number) => {
    if (goToPage(index)) onPageChange?.(index, count)
  }
  const turnBy = useSteady((step: number) => turnTo(pager.current + step))

  const thumbnail = useRef<ReturnType<typeof setTimeout>>(undefined)
  useEffect(() => () => clearTimeout(thumbnail.current), [])
  const openThumbnail = useSteady((index: number) => {
    clearTimeout(thumbnail.current)
    thumbnail.current = setTimeout(() => {
      goToPage(index)
      onThumbnailPress?.(index)
    }, FLIPBOOK_LAYOUT.thumbnailDebounceMs)
  })

  /** Width over height of the first page, and of those that are not like it. */
  const [ratios, setRatios] = useState<ReadonlyMap<number, number>>(new Map())
  const startLoad = useSteady(() => {
    if (isFirstLoading) onLoadStart?.()
  })
  const endLoad = useSteady((index: number, ratio: number) => {
    if (isFirstLoading) onLoadEnd?.()
    setIsFirstLoading(false)
    setRatios((known) => (known.get(0) === ratio ? known : new Map(known).set(index, ratio)))
  })
  const fail = useSteady((error: Error, index: number) => {
    // The others can be read all the same.
    setIsFirstLoading(false)
    onError?.(error, index)
  })
  /** A button that goes when it is pressed takes the focus along: a new page turner takes it back. */
  const [turners, setTurners] = useState(0)
  const takeFocus = () => setTurners((count) => count + 1)
  const retry = useSteady(async (page: FlipbookViewItem, index: number) => {
    takeFocus()
    await onPageRetry?.(page, index)
  })

  useImperativeHandle(ref, () => ({
    goToPage,
    nextPage: () => !isZoomed && turnBy(1),
    previousPage: () => !isZoomed && turnBy(-1),
    resetZoom: () => zoom.current?.resetZoom(),
    getCurrentPage: () => pager.current,
    getCurrentZoom: () => zoom.current?.getZoomLevel() ?? 1,
  }))

  const move = (x: number, y: number, step = 0) => {
    if (isZoomed) zoom.current?.moveBy(x * KEY_MOVE, y * KEY_MOVE)
    else if (step) turnBy(step)
  }
  const keys = {
    ArrowRight: () => move(-1, 0, 1),
    ArrowLeft: () => move(1, 0, -1),
    ArrowDown: () => move(0, -1),
    ArrowUp: () => move(0, 1),
    PageDown: () => turnBy(1),
    PageUp: () => turnBy(-1),
    Home: () => turnTo(0),
    End: () => turnTo(count - 1),
    '+': () => enableZoom && zoom.current?.zoomIn(),
    '-': () => zoom.current?.resetZoom(),
  }

  const followFingers = ({ nativeEvent }: GestureResponderEvent) => setHasTwoFingers(nativeEvent.touches.length > 1)
  const isSpread = Boolean(items[pager.current]?.isDoubleCombined)
  const ratio = ratios.get(pager.current) ?? (isSpread ? SPREAD_RATIO : (ratios.get(0) ?? area.width / area.height))
  const picture = calculateViewportImageRect(area, { width: ratio, height: 1 }, isSpread ? 'center' : 'top')

  return (
    <KeyView
      testID={testID}
      keys={keys}
      // So that a click on a page leaves the keyboard here.
      tabIndex={-1}
      // Hears every touch and click, and leaves them to whom they are meant for.
      onStartShouldSetResponderCapture={() => {
        controls.show()
        return false
      }}
      onTouchStart={followFingers}
      onTouchEnd={followFingers}
      onTouchCancel={followFingers}
      style={[styles.view, { paddingTop: top }]}
    >
      <PageTurner key={turners} current={pager.current} count={count} onTurn={turnBy} />
      <OpenPageContext value={openPage}>
        <ZoomEngine
          ref={zoom}
          area={area}
          picture={picture}
          isSpread={isSpread}
          zoomConfig={getZoomConfig(isLandscape, isSpread, zoomConfig)}
          enableZoom={enableZoom}
          enableDoubleTap={enableDoubleTap}
          zoomViewportMode={zoomViewportMode}
          isZoomed={isZoomed}
          onZoomStateChange={(nowZoomed) => {
            setIsZoomed(nowZoomed)
            if (!nowZoomed) controls.show()
          }}
          onZoomChange={onZoomChange}
        >
          <ScrollView
            horizontal
            showsHorizontalScrollIndicator={false}
            scrollEnabled={enableSwipe && !isZoomed && !hasTwoFingers}
            {...snapAt(area.width).scroller}
            {...pager.scrollerProps}
            contentContainerStyle={{ width: count * area.width }}
          >
            {items.map((item, index) => (
              <PagePlace
                key={`page-${item.id}-${index}`}
                {...area}
                index={index}
                // The first page has the connection to itself.
                reach={isFirstLoading ? 0 : preloadPages}
              >
                <FlipbookPage
                  {...area}
                  pageData={item}
                  index={index}
                  imageCachePolicy={imageCachePolicy}
                  findPicture={findPicture}
                  onLoadStart={startLoad}
                  onLoadEnd={endLoad}
                  onError={fail}
                  onRetry={retry}
                />
              </PagePlace>
            ))}
          </ScrollView>
        </ZoomEngine>
      </OpenPageContext>
      <View style={[styles.zoom, { top: insets.top + SPACING.xs, left: insets.left + SPACING.sm }]}>
        {enableZoom && (
          <RoundButton label="Ampliar página" sign="+" radius={RADIUS.xl} onPress={() => zoom.current?.zoomIn()} />
        )}
        {showResetZoomButton && (
          <ResetZoomButton
            isVisible={isZoomed}
            onPress={() => {
              zoom.current?.resetZoom()
              takeFocus()
            }}
          />
        )}
      </View>
      <BottomControls
        isVisible={controls.isVisible && !isZoomed}
        canExpand={!isZoomed}
        showThumbnails={showThumbnails}
        showControls={showControls}
        imageCachePolicy={imageCachePolicy}
        pages={items}
        currentPage={pager.current}
        isLoading={isFirstLoading}
        onTurn={turnBy}
        onThumbnailPress={openThumbnail}
        onShow={controls.show}
        onHide={controls.hide}
      />
    </KeyView>
  )
}

const styles = StyleSheet.create({
  view: { flex: 1, backgroundColor: colors.white, outlineWidth: 0 },
  zoom: { position: 'absolute', flexDirection: 'row' },
})
