import { useDeferredValue, useEffect, useRef, useState } from 'react'
import { ScrollView, StyleSheet, View, type GestureResponderEvent } from 'react-native'
import type { FlipbookViewItem } from '@/domain/entities/flipbook'
import { colors } from '@/presentation/theme/colors'
import { FLIPBOOK_LAYOUT, RADIUS, SPACING } from '@/presentation/theme/layoutTokens'
import { featureFlags } from '@/shared/config/featureFlags'
import { BottomControls } from './BottomControls'
import { FlipbookPage, type FlipbookPageProps } from './FlipbookPage'
import { FlipbookZoomToolkit } from './FlipbookZoomToolkit'
import { calculateViewportImageRect } from './geometry'
import { KeyView } from './KeyView'
import { LegacyFlipbookZoom } from './LegacyFlipbookZoom'
import { OpenPageContext, PagePlace, snapAt } from './PagePlace'
import { PageTurner } from './PageTurner'
import { ResetZoomButton } from './ResetZoomButton'
import { RoundButton } from './RoundButton'
import { useAutoHide } from './useAutoHide'
import { usePageArea } from './usePageArea'
import { usePager } from './usePager'
import { useSteady } from './useSteady'
import type { ZoomHandle } from './zoomEngine'
import { getZoomConfig } from './zoomLimits'

export interface FlipbookViewProps extends Pick<
  FlipbookPageProps,
  'onError' | 'onPageRetry' | 'imageCachePolicy' | 'findPicture'
> {
  /** Pages drawn at either side of the one on the screen. */
  preloadPages?: number
  /** The reader has turned the page, by finger, button or key. */
  onPageChange?: (index: number, count: number) => void
  onThumbnailPress?: (index: number) => void
  onZoomChange?: (scale: number) => void
  testID?: string
}

const ZoomEngine = featureFlags.ENABLE_FLIPBOOK_ZOOM_TOOLKIT ? FlipbookZoomToolkit : LegacyFlipbookZoom

/** How far a key moves a zoomed page. */
const KEY_MOVE = 80
/** Two newspaper pages side by side, before their pictures tell. */
const SPREAD_RATIO = 1.2

/** The pages of an edition, one swipe apart, with their controls. */
export function NativeFlipbookView({
  items,
  preloadPages = 2,
  onPageChange,
  onThumbnailPress,
  onZoomChange,
  onError,
  onPageRetry,
  testID,
  ...pageProps
}: FlipbookViewProps & { items: FlipbookViewItem[] }) {
  const { isLandscape, insets, top, area } = usePageArea()
  const count = items.length
  const controls = useAutoHide()
  const [isFirstLoading, setIsFirstLoading] = useState(true)
  const [isZoomed, setIsZoomed] = useState(false)
  const [hasTwoFingers, setHasTwoFingers] = useState(false)
  const zoom = useRef<ZoomHandle>(null)

  // The page is whole again once the phone has been turned.
  const [wasLandscape, setWasLandscape] = useState(isLandscape)
  if (wasLandscape !== isLandscape) {
    setWasLandscape(isLandscape)
    setIsZoomed(false)
  }

  const turned = (index: number) => {
    controls.show()
    onPageChange?.(index, count)
  }
  const pager = usePager({ count, width: area.width, reach: preloadPages, onTurn: turned })
  // Swiping goes first: what comes into reach is drawn when there is time.
  const openPage = useDeferredValue(pager.current)

  const turnTo = (index: number) => {
    if (!pager.goTo(index)) return
    if (isZoomed) zoom.current?.resetZoom()
    turned(index)
  }
  const turnBy = useSteady((step: number) => turnTo(pager.current + step))

  const thumbnail = useRef<ReturnType<typeof setTimeout>>(undefined)
  useEffect(() => () => clearTimeout(thumbnail.current), [])
  const openThumbnail = useSteady((index: number) => {
    clearTimeout(thumbnail.current)
    thumbnail.current = setTimeout(() => {
      pager.goTo(index)
      controls.show()
      onThumbnailPress?.(index)
    }, FLIPBOOK_LAYOUT.thumbnailDebounceMs)
  })

  /** Width over height of the first page, and of those that are not like it. */
  const [ratios, setRatios] = useState<ReadonlyMap<number, number>>(new Map())
  const endLoad = useSteady((index: number, ratio: number) => {
    setIsFirstLoading(false)
    setRatios((known) => (known.get(0) === ratio ? known : new Map(known).set(index, ratio)))
  })
  const fail = useSteady((error: Error, index: number) => {
    // The others can be read all the same.
    setIsFirstLoading(false)
    onError?.(error, index)
  })
  /** The button that was pressed goes, and the focus with it: a new page turner takes it back. */
  const [retries, setRetries] = useState(0)
  const retry = useSteady(async (page: FlipbookViewItem, index: number) => {
    setRetries((count) => count + 1)
    await onPageRetry?.(page, index)
  })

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
    '+': () => zoom.current?.zoomIn(),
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
      <PageTurner key={retries} current={pager.current} count={count} onTurn={turnBy} />
      <OpenPageContext value={openPage}>
        <ZoomEngine
          ref={zoom}
          area={area}
          picture={picture}
          isSpread={isSpread}
          zoomConfig={getZoomConfig(isLandscape, isSpread)}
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
            scrollEnabled={!isZoomed && !hasTwoFingers}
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
                  {...pageProps}
                  {...area}
                  page={item}
                  index={index}
                  onLoadEnd={endLoad}
                  onError={fail}
                  onPageRetry={retry}
                />
              </PagePlace>
            ))}
          </ScrollView>
        </ZoomEngine>
      </OpenPageContext>
      <View style={[styles.zoom, { top: insets.top + SPACING.xs, left: insets.left + SPACING.sm }]}>
        <RoundButton label="Ampliar página" sign="+" radius={RADIUS.xl} onPress={() => zoom.current?.zoomIn()} />
        <ResetZoomButton isVisible={isZoomed} onPress={() => zoom.current?.resetZoom()} />
      </View>
      <BottomControls
        isVisible={controls.isVisible && !isZoomed}
        canExpand={!isZoomed}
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
