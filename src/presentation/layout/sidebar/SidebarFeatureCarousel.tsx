import { ScrollView, Text, useWindowDimensions, View } from 'react-native'
import { PressableLink } from '@/presentation/atoms/PressableLink'
import { colors } from '@/presentation/theme/colors'
import { addressOf } from '../addressOf'
import { createSidebarFeatureCarouselStyles } from './createSidebarFeatureCarouselStyles'
import { getEnabledSidebarFeatureShortcuts, type SidebarFeatureShortcut } from './featureShortcuts'

interface SidebarFeatureCarouselProps {
  shortcuts?: SidebarFeatureShortcut[]
  onPressShortcut: (target: string) => void
  /** A finger is on the strip, so its drags belong to it. */
  onInteractionStart?: () => void
  testID?: string
}

/** A strip of cards that lead to the app's main features. */
export function SidebarFeatureCarousel({
  shortcuts = getEnabledSidebarFeatureShortcuts(),
  onPressShortcut,
  onInteractionStart,
  testID = 'sidebar-feature-carousel',
}: SidebarFeatureCarouselProps) {
  const { width } = useWindowDimensions()
  const styles = createSidebarFeatureCarouselStyles(width)
  if (!shortcuts.length) return null

  // Hears the mouse as well, and before anything on the strip answers.
  const noticeTouch = () => {
    onInteractionStart?.()
    return false
  }

  return (
    <View style={styles.strip} onStartShouldSetResponderCapture={noticeTouch}>
      <ScrollView
        testID={testID}
        horizontal
        nestedScrollEnabled
        showsHorizontalScrollIndicator={false}
        overScrollMode="never"
        keyboardShouldPersistTaps="handled"
        onScrollBeginDrag={onInteractionStart}
        contentContainerStyle={styles.row}
      >
        {shortcuts.map((shortcut) => (
          <PressableLink
            key={shortcut.id}
            testID={`sidebar-feature-${shortcut.id}`}
            href={addressOf(shortcut.target)}
            aria-label={shortcut.accessibilityLabel}
            accessibilityHint="Navega a esta función de la app"
            onPress={() => onPressShortcut(shortcut.target)}
            style={({ pressed }) => [
              styles.card,
              { borderColor: tint(shortcut.accentColor, '55', colors.gris10) },
              pressed && styles.pressed,
            ]}
          >
            <Card shortcut={shortcut} styles={styles} />
          </PressableLink>
        ))}
      </ScrollView>
    </View>
  )
}

interface CardProps {
  shortcut: SidebarFeatureShortcut
  styles: ReturnType<typeof createSidebarFeatureCarouselStyles>
}

function Card({ shortcut, styles }: CardProps) {
  const { Icon, backgroundColor, iconColor, iconWidth, iconHeight, label, subtitle, action = 'arrow' } = shortcut
  const color = iconColor.toLowerCase() === colors.white ? backgroundColor : iconColor
  return (
    <>
      <View style={[styles.accent, { backgroundColor }]} />
      <View style={styles.content}>
        <View
          style={[
            styles.iconBox,
            {
              backgroundColor: tint(backgroundColor, '14', colors.gris05),
              borderColor: tint(backgroundColor, '22', colors.gris10),
            },
          ]}
        >
          <Icon color={color} width={iconWidth} height={iconHeight} />
        </View>
        <View style={styles.texts}>
          <Text
            allowFontScaling={false}
            numberOfLines={2}
            adjustsFontSizeToFit
            minimumFontScale={0.82}
            style={styles.label}
          >
            {label}
          </Text>
          <Text allowFontScaling={false} numberOfLines={1} style={styles.subtitle}>
            {subtitle}
          </Text>
        </View>
        {action === 'new' ? (
          <View style={[styles.chip, { backgroundColor }]}>
            <Text allowFontScaling={false} style={styles.chipText}>
              NUEVO
            </Text>
          </View>
        ) : (
          <View
            style={[
              styles.arrow,
              action === 'arrow' && { backgroundColor: tint(backgroundColor, '18', colors.gris05) },
            ]}
          >
            {action === 'arrow' && (
              <Text aria-hidden allowFontScaling={false} style={[styles.arrowText, { color: backgroundColor }]}>
                {'>'}
              </Text>
            )}
          </View>
        )}
      </View>
    </>
  )
}

/** A veil of a colour, which needs the colour in six digits. */
const tint = (color: string, opacity: string, fallback: string) =>
  /^#[\da-f]{6}$/i.test(color) ? color + opacity : fallback
