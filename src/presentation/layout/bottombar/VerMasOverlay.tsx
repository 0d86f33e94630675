import { useNavigation } from '@react-navigation/native'
import { useEffect, useRef } from 'react'
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native'
import { handleNavigate, type NavigationHandle } from '@/presentation/navigation/HandleNavigate'
import { PressableLink } from '@/presentation/atoms/PressableLink'
import { SvgFotoIcon } from '@/presentation/icons/SvgFotoIcon'
import { SvgPlayIcon } from '@/presentation/icons/SvgPlayIcon'
import { SvgPodcastIcon } from '@/presentation/icons/SvgPodcastIcon'
import { colors } from '@/presentation/theme/colors'
import { inLooks, useLook } from '@/presentation/theme/look'
import { BORDER_WIDTH, FONT_FAMILY, FONT_SIZE, RADIUS, SPACING } from '@/presentation/theme/layoutTokens'
import { addressOf } from '../addressOf'

const OPTIONS = [
  { text: 'Podcast', icon: SvgPodcastIcon, screenName: 'PodcastScreen' },
  { text: 'Videos', icon: SvgPlayIcon, screenName: 'VideoScreen' },
  { text: 'Fotos', icon: SvgFotoIcon, screenName: 'FotosScreen' },
]

interface VerMasOverlayProps {
  visible: boolean
  onClose: () => void
  /** Told while the sheet stands before the screen. */
  onCover: (isCovered: boolean) => void
}

/** The sheet that rises from the bottom bar and leaves the bar itself free. */
export function VerMasOverlay({ visible, onClose, onCover }: VerMasOverlayProps) {
  const navigation = useNavigation<NavigationHandle>()
  const look = useLook()
  const styles = sheets.in(look)
  const closeButton = useRef<View>(null)

  useEffect(() => {
    if (!visible) return
    onCover(true)
    // Who opened it by keyboard goes on from here.
    closeButton.current?.focus()
    return () => onCover(false)
  }, [visible, onCover])

  if (!visible) return null
  return (
    <View style={styles.layer}>
      <Pressable accessible={false} tabIndex={-1} onPress={onClose} style={styles.backdrop} />
      <View role="dialog" aria-label="Ver más" style={styles.panel}>
        <View style={styles.header}>
          <Text role="heading" style={styles.title}>
            Ver más
          </Text>
          <Pressable
            ref={closeButton}
            role="button"
            aria-label="Cerrar menú Ver más"
            accessibilityHint="Toca para cerrar el menú de opciones"
            onPress={onClose}
            style={({ pressed }) => [styles.close, pressed && styles.pressed]}
          >
            <Text style={styles.closeMark}>✕</Text>
          </Pressable>
        </View>
        <ScrollView style={styles.options}>
          {OPTIONS.map(({ text, icon: Icon, screenName }) => (
            <PressableLink
              key={screenName}
              href={addressOf(screenName)}
              aria-label={text}
              onPress={() => {
                onClose()
                handleNavigate(screenName, navigation)
              }}
              style={({ pressed }) => [styles.option, pressed && styles.pressed]}
            >
              <Icon width={20} height={20} color={look.text} />
              <Text style={styles.optionText}>{text}</Text>
            </PressableLink>
          ))}
        </ScrollView>
      </View>
    </View>
  )
}

const sheets = inLooks((look) =>
  StyleSheet.create({
    layer: { position: 'absolute', inset: 0, justifyContent: 'flex-end' },
    backdrop: { position: 'absolute', inset: 0, backgroundColor: colors.overlayDarkStrong },
    // A phone on its side is lower than the sheet: then the options scroll.
    panel: {
      maxHeight: '100%',
      backgroundColor: look.panel,
      borderTopLeftRadius: RADIUS.lg,
      borderTopRightRadius: RADIUS.lg,
    },
    header: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      paddingHorizontal: SPACING.lg,
      paddingTop: SPACING.lg,
      paddingBottom: SPACING.smMd,
    },
    title: { color: look.accent, fontFamily: FONT_FAMILY.bold, fontSize: FONT_SIZE.xxl },
    close: { width: 48, height: 48, margin: -4, alignItems: 'center', justifyContent: 'center' },
    closeMark: { color: look.text, fontSize: FONT_SIZE.xxxl },
    options: look.isDark ? { borderTopWidth: BORDER_WIDTH.hairline, borderTopColor: look.text } : {},
    option: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: SPACING.md,
      minHeight: 50,
      paddingHorizontal: 20,
      paddingVertical: 28,
    },
    pressed: { opacity: 0.6 },
    optionText: { color: look.text, fontFamily: FONT_FAMILY.medium, fontSize: FONT_SIZE.lg },
  }),
)
