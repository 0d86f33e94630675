import { StatusBar } from 'expo-status-bar'
import { useRef, type RefObject } from 'react'
import { Pressable, StyleSheet, Text, useWindowDimensions, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import Svg, { Path } from 'react-native-svg'
import { colors } from '@/presentation/theme/colors'
import { FONT_FAMILY, FONT_SIZE, SPACING } from '@/presentation/theme/layoutTokens'
import { createExperienceComponentStyles } from './experienceComponentStyles'
import { Layer } from './Layer'
import { PrivatePage } from './PrivatePage'
import { WebPage } from './WebPage'
import type { WebSheetProps } from './WebSheet'

export function WebSheetContent({ visible, label, ...sheet }: WebSheetProps) {
  const goBackInPage = useRef<() => void>(null)
  return (
    <Layer
      name="sheet"
      label={label}
      animation="slide"
      visible={visible}
      onClose={() => (goBackInPage.current ?? sheet.onClose)()}
      onLeave={sheet.onClose}
    >
      <Sheet {...sheet} goBackInPage={goBackInPage} />
    </Layer>
  )
}

interface SheetProps extends Omit<WebSheetProps, 'visible' | 'label'> {
  goBackInPage: RefObject<(() => void) | null>
}

function Sheet({ source, bar, isPrivate, goBackInPage, onClose, children }: SheetProps) {
  const insets = useSafeAreaInsets()
  const Page = isPrivate ? PrivatePage : WebPage
  return (
    <View style={[styles.sheet, { backgroundColor: bar.color, paddingTop: insets.top, paddingBottom: insets.bottom }]}>
      <StatusBar style="light" />
      {bar.exit === 'back' ? <BackBar {...bar} onClose={onClose} /> : <CloseBar onClose={onClose} />}
      <View style={styles.page}>
        {source ? <Page source={source} goBackRef={goBackInPage} onLeave={onClose} /> : children}
      </View>
    </View>
  )
}

interface BarProps {
  hasLightButton?: boolean
  onClose: () => void
}

function BackBar({ hasLightButton, onClose }: BarProps) {
  const { width, height } = useWindowDimensions()
  const { webViewHeader, closeButton, closeButtonText } = createExperienceComponentStyles(width, height)
  const ink = hasLightButton ? colors.black : colors.white
  return (
    <View style={webViewHeader}>
      <Pressable
        accessibilityRole="button"
        hitSlop={SPACING.sm}
        onPress={onClose}
        style={({ pressed }) => [
          closeButton,
          hasLightButton && { backgroundColor: colors.white },
          pressed && styles.pressed,
        ]}
      >
        <Svg width={14} height={14} viewBox="0 0 8 12" aria-hidden>
          <Path
            d="M7 1 2 6l5 5"
            fill="none"
            stroke={ink}
            strokeWidth={2}
            strokeLinecap="round"
            strokeLinejoin="round"
          />
        </Svg>
        <Text style={[closeButtonText, { color: ink }]}>Regresar a El Trevandal</Text>
      </Pressable>
    </View>
  )
}

const CloseBar = ({ onClose }: BarProps) => (
  <View style={styles.closeBar}>
    <Pressable
      accessibilityRole="button"
      accessibilityLabel="Cerrar"
      hitSlop={10}
      onPress={onClose}
      style={({ pressed }) => [styles.close, pressed && styles.pressed]}
    >
      <Text style={styles.closeText}>✕ Cerrar</Text>
    </Pressable>
  </View>
)

const styles = StyleSheet.create({
  sheet: { flex: 1 },
  page: { flex: 1, backgroundColor: colors.white },
  pressed: { opacity: 0.7 },
  closeBar: { height: 60, alignItems: 'flex-end', justifyContent: 'center', paddingHorizontal: 20 },
  close: { paddingHorizontal: 15, paddingVertical: 8, borderRadius: 20, backgroundColor: 'rgba(255,255,255,0.2)' },
  closeText: { fontFamily: FONT_FAMILY.bold, fontSize: FONT_SIZE.md, color: colors.white },
})
