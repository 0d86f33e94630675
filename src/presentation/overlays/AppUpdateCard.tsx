import { LinearGradient } from 'expo-linear-gradient'
import { Pressable, ScrollView, StyleSheet, Text, useWindowDimensions, View, type TextProps } from 'react-native'
import { openUrl } from '@/platform/openUrl'
import { Logo } from '@/presentation/icons/Logo'
import { BREAKPOINTS } from '@/presentation/theme/breakpoints'
import { colors } from '@/presentation/theme/colors'
import {
  APP_UPDATE_MODAL,
  BORDER_WIDTH,
  COMPONENT_SIZES,
  FONT_FAMILY,
  FONT_SIZE,
  ICON_SIZE,
  LINE_HEIGHT,
  RADIUS,
  SHADOWS,
  SPACING,
  TOUCH_TARGET,
} from '@/presentation/theme/layoutTokens'
import { log } from '@/shared/lib/log'
import { errorText } from '@/shared/utils/errorText'
import type { AppUpdateInfo } from '@/shared/utils/parsers/parseAppUpdateResponse'
import { Layer } from './Layer'

interface AppUpdateCardProps {
  visible: boolean
  updateInfo: AppUpdateInfo
  onPutOff: () => void
}

const IMPROVEMENTS = ['Optimización de carga en noticias', 'Mayor estabilidad general de la interfaz']

const TEXTS = {
  force: {
    title: 'Actualización requerida',
    message: 'Tu versión ya no es compatible. Actualiza la app para continuar.',
  },
  soft: {
    title: 'Nueva versión disponible',
    message:
      'Actualiza la aplicación para disfrutar de una navegación más fluida, mejoras de rendimiento y contenido exclusivo.',
  },
}

export function AppUpdateCard({ visible, updateInfo, onPutOff }: AppUpdateCardProps) {
  const { width } = useWindowDimensions()
  const styles = createAppUpdateModalStyles(width)
  const isForced = updateInfo.updateMode === 'force'
  const { title, message } = TEXTS[isForced ? 'force' : 'soft']

  return (
    <Layer
      name="dialog"
      label={title}
      animation="fade"
      visible={visible}
      // Taking the key without closing also keeps it from going back in the app.
      onClose={isForced ? () => {} : onPutOff}
    >
      <View style={styles.overlay}>
        {/* Takes the focus itself: the card comes unasked, and a key meant for the page must not press its button. */}
        <View tabIndex={-1} style={styles.card}>
          <LinearGradient
            colors={[colors.azulTrevandal, colors.azulNavy]}
            start={{ x: 0, y: 0 }}
            end={{ x: 1, y: 1 }}
            style={styles.header}
          >
            <View accessible accessibilityRole="image" accessibilityLabel="El Trevandal">
              <View aria-hidden importantForAccessibility="no-hide-descendants">
                <Logo width={styles.logo.width} height={styles.logo.height} color={colors.white} />
              </View>
            </View>
          </LinearGradient>
          <ScrollView style={styles.scroll} contentContainerStyle={styles.body}>
            <FixedText accessibilityRole="header" style={styles.title}>
              {title}
            </FixedText>
            <FixedText style={styles.message}>{updateInfo.message || message}</FixedText>
            <View style={styles.list}>
              {IMPROVEMENTS.map((improvement) => (
                <View key={improvement} style={styles.row}>
                  <View style={styles.marker} aria-hidden importantForAccessibility="no-hide-descendants">
                    <FixedText style={styles.check}>✓</FixedText>
                  </View>
                  <FixedText style={styles.improvement}>{improvement}</FixedText>
                </View>
              ))}
            </View>
            <Pressable
              accessibilityRole="button"
              accessibilityLabel="Actualizar la aplicación"
              onPress={() => void openStore(updateInfo.storeUrl)}
              style={({ pressed }) => [styles.primaryButton, pressed && styles.pressed]}
            >
              <FixedText style={styles.primaryLabel}>Actualizar ahora</FixedText>
            </Pressable>
            {!isForced && (
              <Pressable
                accessibilityRole="button"
                accessibilityLabel="Actualizar más tarde"
                onPress={onPutOff}
                style={({ pressed }) => [styles.secondaryButton, pressed && styles.pressed]}
              >
                <FixedText style={styles.secondaryLabel}>Ahora no</FixedText>
              </Pressable>
            )}
          </ScrollView>
        </View>
      </View>
    </Layer>
  )
}

const FixedText = (props: TextProps) => <Text allowFontScaling={false} {...props} />

async function openStore(storeUrl: string) {
  if (!storeUrl) return
  try {
    if (await openUrl.canOpen(storeUrl)) await openUrl.open(storeUrl)
    else log.warn('[AppUpdateModal] Cannot open store URL:', storeUrl)
  } catch (error) {
    log.warn('[AppUpdateModal] Failed to open store URL:', errorText(error))
  }
}

export const createAppUpdateModalStyles = (width: number) =>
  StyleSheet.create({
    overlay: {
      flex: 1,
      alignItems: 'center',
      justifyContent: 'center',
      padding: SPACING.xl,
      backgroundColor: colors.overlayDark,
    },
    card: {
      width: '100%',
      maxWidth: width >= BREAKPOINTS.TABLET_MIN ? COMPONENT_SIZES.modalMaxWidthTablet : undefined,
      maxHeight: '100%',
      overflow: 'hidden',
      outlineStyle: 'solid',
      outlineWidth: 0,
      borderRadius: RADIUS.xl,
      backgroundColor: colors.white,
      ...SHADOWS.toast,
    },
    header: { alignItems: 'center', paddingHorizontal: SPACING.xl, paddingVertical: SPACING.smMd },
    logo: {
      width: Math.min(width * APP_UPDATE_MODAL.logoWidthRatio, APP_UPDATE_MODAL.logoMaxWidth),
      height: APP_UPDATE_MODAL.logoHeight,
    },
    scroll: { flexGrow: 0, flexShrink: 1 },
    body: { alignItems: 'center', padding: SPACING.xl },
    title: {
      marginBottom: SPACING.xs,
      fontFamily: FONT_FAMILY.bold,
      fontSize: FONT_SIZE.mdLg,
      lineHeight: LINE_HEIGHT.subtitle,
      color: colors.gris80,
      textAlign: 'center',
    },
    message: {
      marginBottom: SPACING.lg,
      fontFamily: FONT_FAMILY.regular,
      fontSize: FONT_SIZE.captionLg,
      lineHeight: LINE_HEIGHT.normal,
      color: colors.gris60,
      textAlign: 'center',
    },
    list: {
      alignSelf: 'stretch',
      gap: SPACING.xs,
      marginBottom: SPACING.xl,
      paddingHorizontal: SPACING.md,
      paddingVertical: SPACING.sm,
      borderWidth: BORDER_WIDTH.thin,
      borderColor: colors.gris10,
      borderRadius: RADIUS.lg,
      backgroundColor: colors.light,
    },
    row: { flexDirection: 'row', alignItems: 'center', gap: SPACING.xs },
    marker: {
      width: ICON_SIZE.sm,
      height: ICON_SIZE.sm,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: RADIUS.full,
      backgroundColor: colors.azulTrevandalBg,
    },
    check: {
      fontFamily: FONT_FAMILY.bold,
      fontSize: FONT_SIZE.xs,
      lineHeight: LINE_HEIGHT.caption,
      color: colors.azulTrevandal,
    },
    improvement: {
      flexShrink: 1,
      fontFamily: FONT_FAMILY.regular,
      fontSize: FONT_SIZE.caption,
      lineHeight: LINE_HEIGHT.caption,
      color: colors.gris80,
    },
    primaryButton: {
      alignSelf: 'stretch',
      minHeight: TOUCH_TARGET.min,
      alignItems: 'center',
      justifyContent: 'center',
      marginBottom: SPACING.xs,
      paddingHorizontal: SPACING.xxl,
      borderRadius: RADIUS.full,
      backgroundColor: colors.azulTrevandal,
      ...SHADOWS.card,
    },
    primaryLabel: { fontFamily: FONT_FAMILY.bold, fontSize: FONT_SIZE.sm, color: colors.white },
    secondaryButton: { minHeight: TOUCH_TARGET.min, justifyContent: 'center', paddingHorizontal: SPACING.xl },
    secondaryLabel: { fontFamily: FONT_FAMILY.bold, fontSize: FONT_SIZE.captionLg, color: colors.gris50 },
    pressed: { opacity: 0.8 },
  })
