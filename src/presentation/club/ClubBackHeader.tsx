import { useNavigation } from '@react-navigation/native'
import { Pressable, StyleSheet, Text, View } from 'react-native'
import { BackArrowIcon } from '@/presentation/icons/BackArrowIcon'
import type { NavigationHandle } from '@/presentation/navigation/HandleNavigate'
import { colors } from '@/presentation/theme/colors'
import { CLUB_LAYOUT, FONT_FAMILY, FONT_SIZE, ICON_SIZE, SPACING } from '@/presentation/theme/layoutTokens'
import { ClubRuRedezevuvLogo } from './ClubRuRedezevuvLogo'

const LOGO_HEIGHT = 46

/** The club's bar over its inner screens. */
export function ClubBackHeader({ onBack, showLogo = true }: { onBack: () => void; showLogo?: boolean }) {
  return (
    <View style={styles.bar}>
      <Pressable
        role="button"
        aria-label="Regresar"
        hitSlop={SPACING.xxsLg}
        onPress={onBack}
        style={({ pressed }) => [styles.back, pressed && { opacity: 0.7 }]}
      >
        <View aria-hidden style={styles.disc}>
          <BackArrowIcon width={ICON_SIZE.xs} height={ICON_SIZE.xs} color={colors.white} />
        </View>
        <Text allowFontScaling={false} style={styles.text}>
          Regresar
        </Text>
      </Pressable>
      {showLogo && (
        <ClubRuRedezevuvLogo
          variant="negativo"
          height={LOGO_HEIGHT}
          width={Math.round(LOGO_HEIGHT / CLUB_LAYOUT.cardLogoSvgRatio)}
          style={styles.logo}
        />
      )}
    </View>
  )
}

/** One step back, or to the club's home for a reader who came by a link. */
export function useClubBack() {
  const navigation = useNavigation<NavigationHandle & { canGoBack: () => boolean; goBack: () => void }>()
  return () => (navigation.canGoBack() ? navigation.goBack() : navigation.navigate('ClubRuRedezevuvScreen'))
}

const styles = StyleSheet.create({
  bar: {
    minHeight: 58,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: SPACING.md,
    paddingVertical: SPACING.xxsLg,
    backgroundColor: colors.clubMain,
  },
  back: { minHeight: 46, flexDirection: 'row', alignItems: 'center', gap: SPACING.xs },
  disc: {
    width: CLUB_LAYOUT.backButtonSize,
    height: CLUB_LAYOUT.backButtonSize,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: CLUB_LAYOUT.backButtonSize / 2,
    backgroundColor: colors.overlayWhite20,
  },
  text: { color: colors.white, fontFamily: FONT_FAMILY.medium, fontSize: FONT_SIZE.xxl },
  logo: { alignSelf: 'center', pointerEvents: 'none' },
})
