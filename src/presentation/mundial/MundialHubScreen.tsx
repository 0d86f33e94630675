import { useNavigation } from '@react-navigation/native'
import { LinearGradient } from 'expo-linear-gradient'
import { useDeferredValue, useEffect, useState } from 'react'
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native'
import { useMundialLive } from '@/application/mundial/useMundialLive'
import { heading } from '@/presentation/components/heading'
import type { NavigationHandle } from '@/presentation/navigation/HandleNavigate'
import { LoadedScreen } from '@/presentation/navigation/LoadedScreen'
import { ScreenErrorBoundary } from '@/presentation/navigation/ScreenErrorBoundary'
import { lazyScreen } from '@/presentation/navigation/screenSource'
import { colors } from '@/presentation/theme/colors'
import { FONT_FAMILY, FONT_SIZE, LETTER_SPACING, LINE_HEIGHT, SPACING } from '@/presentation/theme/layoutTokens'
import { scheduleIdleTask } from '@/shared/utils/scheduleIdleTask'
import { prefetchAllMundialFlags } from '@/shared/utils/svgFlagCache'
import { LogoMundial } from './LogoMundial'
import { MundialCalendario } from './MundialCalendario'
import { MundialGrupos } from './MundialGrupos'
import { MundialHoy } from './MundialHoy'
import { MundialMexico } from './MundialMexico'
import { MundialSubNav, type MundialTab } from './MundialSubNav'
import { MundialTop } from './MundialTop'

const quiniela = lazyScreen('MundialQuiniela', () => import('./quiniela/MundialQuiniela'))

/** Everything on the World Cup, tab by tab. */
export default function MundialHubScreen() {
  const [activeTab, setActiveTab] = useState<MundialTab>('Hoy')
  // A tap is answered by the tab bar; what the tab holds is drawn right after.
  const shownTab = useDeferredValue(activeTab)

  useEffect(() => {
    // The matches come first.
    const task = scheduleIdleTask(prefetchAllMundialFlags, { timeout: 1000 })
    return () => task.cancel()
  }, [])

  return (
    <ScreenErrorBoundary screenName="MundialHubScreen">
      <LiveMatches />
      <Hero />
      <MundialSubNav activeTab={activeTab} onTabChange={setActiveTab} />
      <View style={styles.content}>
        <ActiveTab tab={shownTab} />
      </View>
    </ScreenErrorBoundary>
  )
}

/** Polls without drawing anything, so that an answer reaches only the rows that show it. */
function LiveMatches() {
  useMundialLive()
  return null
}

function ActiveTab({ tab }: { tab: MundialTab }) {
  const navigation = useNavigation<NavigationHandle>()
  const openMatch = (fixtureId: number) => navigation.navigate('MundialMatchCenter', { fixtureId })
  switch (tab) {
    case 'Hoy':
      return <MundialHoy onMatchPress={openMatch} />
    case 'Calendario':
      return <MundialCalendario />
    case 'México':
      return <MundialMexico onMatchPress={openMatch} />
    case 'Grupos':
      return <MundialGrupos />
    case 'Top':
      return <MundialTop />
    case 'SIMULADOR':
      return <LoadedScreen source={quiniela} />
  }
}

const LOGO_RATIO = 34 / 80

function Hero() {
  const { width } = useWindowDimensions()
  const logoWidth = Math.round(Math.min(0.36 * width, 156))
  const logoHeight = Math.round(logoWidth * LOGO_RATIO)
  const height = Math.round(Math.max(1.25 * logoHeight, 80))
  return (
    <LinearGradient
      colors={[colors.azulNavy, colors.azulTrevandal]}
      start={{ x: 0.13, y: 0 }}
      end={{ x: 1, y: 1 }}
      style={[styles.hero, { height }]}
    >
      <View accessible role="img" aria-label="Logo FIFA World Cup 2026">
        <LogoMundial width={logoWidth} height={logoHeight} />
      </View>
      <View style={styles.heroText}>
        <Text {...heading(1)} allowFontScaling={false} style={styles.year}>
          2026
        </Text>
        <Text allowFontScaling={false} style={styles.hosts}>
          México · USA · Canadá
        </Text>
      </View>
    </LinearGradient>
  )
}

const styles = StyleSheet.create({
  hero: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: SPACING.lg },
  heroText: { flex: 1, marginLeft: SPACING.md },
  year: {
    color: colors.mundialAccentGold,
    fontFamily: FONT_FAMILY.bold,
    fontSize: FONT_SIZE.xxxl,
    lineHeight: LINE_HEIGHT.display,
    letterSpacing: LETTER_SPACING.tight,
  },
  hosts: { color: colors.blanco80, fontFamily: FONT_FAMILY.regular, fontSize: FONT_SIZE.captionLg },
  content: { flex: 1 },
})
