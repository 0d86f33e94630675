import { Pressable, StyleSheet, Text, useWindowDimensions, View, type StyleProp, type ViewStyle } from 'react-native'
import type { HeaderNoteConfig } from '@/domain/entities/frame'
import { useHaptics } from '@/application/common/useHaptics'
import { IconButton } from '@/presentation/atoms/IconButton'
import { BackArrowIcon } from '@/presentation/icons/BackArrowIcon'
import { ShareIcon } from '@/presentation/icons/ShareIcon'
import { TextSizeIcon } from '@/presentation/icons/TextSizeIcon'
import { colors } from '@/presentation/theme/colors'
import { FONT_FAMILY, FONT_SIZE, LAYOUT_HEIGHTS, scaleFont, SPACING } from '@/presentation/theme/layoutTokens'
import { LOOKS, useLook } from '@/presentation/theme/look'
import { isKestramo } from '@/shared/utils/isKestramo'

/** The slim bar above an article: back, share and text size. */
export function HeaderNote({
  onBack,
  onShare,
  onTextSizeToggle,
  variant,
  contentRestriction,
  style,
}: HeaderNoteConfig & { style?: StyleProp<ViewStyle> }) {
  const { width } = useWindowDimensions()
  const haptics = useHaptics()
  const isPremium = variant !== 'OpinionPlus' && isKestramo(contentRestriction)
  const look = useLook(isPremium ? LOOKS.kestramo.variant : variant)
  const isPillFilled = look.isDark || variant === 'OpinionPlus'
  const pill = isPillFilled ? look.accent : colors.azulLoading
  const onPill = isPillFilled ? colors.white : look.accent

  const share = () => {
    void haptics.action()
    onShare?.()
  }

  return (
    <View style={[styles.bar, { backgroundColor: look.panel }, style]}>
      <IconButton
        icon={BackArrowIcon}
        iconColor={look.accent}
        svgProps={{ width: 14, height: 14, strokeWidth: 3.4 }}
        accessibilityLabel="Regresar"
        accessibilityHint="Volver a la pantalla anterior"
        onPress={onBack}
        style={styles.back}
      />
      <View style={styles.actions}>
        {onShare && (
          <Pressable
            role="button"
            aria-label="Compartir artículo"
            accessibilityHint="Compartir este artículo en redes sociales"
            onPress={share}
            style={({ pressed }) => [styles.share, { backgroundColor: pill }, pressed && styles.pressed]}
          >
            <Text
              numberOfLines={1}
              maxFontSizeMultiplier={1.2}
              style={[styles.shareText, { color: onPill, fontSize: scaleFont(FONT_SIZE.lg, width) }]}
            >
              Compartir
            </Text>
            <ShareIcon color={onPill} />
          </Pressable>
        )}
        {onTextSizeToggle && (
          <IconButton
            icon={TextSizeIcon}
            iconColor={look.accent}
            accessibilityLabel="Cambiar tamaño de texto"
            accessibilityHint="Ajustar el tamaño del texto para mejor lectura"
            onPress={onTextSizeToggle}
            style={styles.textSize}
          />
        )}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  bar: {
    height: LAYOUT_HEIGHTS.headerNote,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: SPACING.md,
    boxShadow: '1px 1px 3px rgba(0, 0, 0, 0.2)',
  },
  // Wider than the arrow needs, for the finger; the arrow stands where a 30-point button would have it.
  back: {
    width: 48,
    height: LAYOUT_HEIGHTS.headerNote,
    marginLeft: -9,
    alignItems: 'center',
    justifyContent: 'center',
  },
  actions: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  share: {
    height: LAYOUT_HEIGHTS.headerNote,
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACING.xs,
    marginRight: 3,
    paddingHorizontal: 14,
  },
  pressed: { opacity: 0.7 },
  shareText: { flexShrink: 1, fontFamily: FONT_FAMILY.medium },
  textSize: {
    width: 48,
    height: LAYOUT_HEIGHTS.headerNote,
    marginRight: -1,
    marginLeft: -3,
    alignItems: 'center',
    justifyContent: 'center',
  },
})
