import { ActivityIndicator, StyleSheet, Text, View } from 'react-native'
import { colors } from '@/presentation/theme/colors'
import { FLIPBOOK_LAYOUT, FONT_SIZE, RADIUS, SPACING } from '@/presentation/theme/layoutTokens'
import { RoundButton } from './RoundButton'

interface FlipbookControlsProps {
  currentPage: number
  totalPages: number
  /** The first page is not there yet. */
  isLoading: boolean
  onPrevious: () => void
  onNext: () => void
}

/** One page back, one on, and where the reader is. */
export function FlipbookControls({ currentPage, totalPages, isLoading, onPrevious, onNext }: FlipbookControlsProps) {
  return (
    <View style={styles.row}>
      <RoundButton
        label="Página anterior"
        sign="‹"
        radius={RADIUS.full}
        disabled={isLoading || currentPage === 0}
        onPress={onPrevious}
      />
      <View style={styles.indicator}>
        {isLoading && !totalPages ? (
          <ActivityIndicator size="small" color={colors.white} />
        ) : (
          <Text style={styles.text}>{`${currentPage + 1} / ${totalPages}`}</Text>
        )}
      </View>
      <RoundButton
        label="Página siguiente"
        sign="›"
        radius={RADIUS.full}
        disabled={isLoading || currentPage >= totalPages - 1}
        onPress={onNext}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: SPACING.xs,
    paddingVertical: SPACING.xs,
  },
  indicator: {
    minWidth: FLIPBOOK_LAYOUT.controlIndicatorMinWidth,
    minHeight: FLIPBOOK_LAYOUT.controlIndicatorHeight,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: SPACING.md,
    borderRadius: 18,
    backgroundColor: colors.overlayDark,
  },
  text: { fontSize: FONT_SIZE.sm, fontWeight: '500', color: colors.white },
})
