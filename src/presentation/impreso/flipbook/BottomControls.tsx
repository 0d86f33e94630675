import { useEffect, useState } from 'react'
import { Animated, Easing, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import type { FlipbookViewItem } from '@/domain/entities/flipbook'
import { FLIPBOOK_LAYOUT, SPACING } from '@/presentation/theme/layoutTokens'
import { FlipbookControls } from './FlipbookControls'
import { RoundButton } from './RoundButton'
import { ThumbnailStrip } from './ThumbnailStrip'

interface BottomControlsProps {
  showThumbnails: boolean
  showControls: boolean
  isVisible: boolean
  /** Whether the reader may call them back. */
  canExpand: boolean
  pages: FlipbookViewItem[]
  currentPage: number
  isLoading: boolean
  imageCachePolicy?: 'none' | 'memory-disk'
  onTurn: (step: number) => void
  onThumbnailPress: (index: number) => void
  onShow: () => void
  onHide: () => void
}

/** Thumbnails and page buttons, which fade away while the reader reads. */
export function BottomControls(props: BottomControlsProps) {
  const { showThumbnails, showControls, imageCachePolicy } = props
  const { isVisible, canExpand, pages, currentPage, isLoading } = props
  const { onTurn, onThumbnailPress, onShow, onHide } = props
  const { bottom } = useSafeAreaInsets()
  const [isStripOpen, setIsStripOpen] = useState(true)
  const [opacity] = useState(() => new Animated.Value(1))
  /** The tap that calls them back is meant for the page, and so is the second one of two. */
  const [takesTouches, setTakesTouches] = useState(true)

  useEffect(() => {
    const fade = Animated.timing(opacity, {
      toValue: isVisible ? 1 : 0,
      duration: FLIPBOOK_LAYOUT.controlsFadeDurationMs,
      easing: Easing.inOut(Easing.ease),
      useNativeDriver: true,
    })
    fade.start(({ finished }) => {
      if (finished) setTakesTouches(isVisible)
    })
    return () => fade.stop()
  }, [isVisible, opacity])

  return (
    <View pointerEvents="box-none" style={[styles.place, { paddingBottom: bottom }]}>
      {canExpand && showThumbnails && (!isStripOpen || !isVisible) && (
        <RoundButton
          label="Mostrar miniaturas"
          sign="▴"
          onPress={() => {
            setIsStripOpen(true)
            onShow()
          }}
          style={styles.expand}
        />
      )}
      {/* A key that reaches what has faded brings it back. */}
      <Animated.View
        pointerEvents={isVisible && takesTouches ? 'box-none' : 'none'}
        onFocus={onShow}
        style={{ opacity }}
      >
        {showThumbnails && (
          <ThumbnailStrip
            pages={pages}
            currentPage={currentPage}
            onThumbnailPress={onThumbnailPress}
            isExpanded={isStripOpen}
            imageCachePolicy={imageCachePolicy}
            onCollapse={() => {
              setIsStripOpen(false)
              onHide()
            }}
          />
        )}
        {showControls && (
          <FlipbookControls
            currentPage={currentPage}
            totalPages={pages.length}
            isLoading={isLoading}
            onPrevious={() => onTurn(-1)}
            onNext={() => onTurn(1)}
          />
        )}
      </Animated.View>
    </View>
  )
}

const styles = StyleSheet.create({
  place: { position: 'absolute', left: 0, right: 0, bottom: 0 },
  expand: { position: 'absolute', right: SPACING.md, bottom: SPACING.md, zIndex: 1 },
})
