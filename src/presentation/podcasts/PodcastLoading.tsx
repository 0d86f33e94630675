import { useEffect, useState } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { Repeating } from '@/platform/animation'
import type { Step } from '@/platform/animation/types'
import { SvgPodcastIcon } from '@/presentation/icons/SvgPodcastIcon'
import { colors } from '@/presentation/theme/colors'
import { FONT_FAMILY, FONT_SIZE, SPACING } from '@/presentation/theme/layoutTokens'

const TEXTS = ['Cargando los mejores episodios', 'Cargando los temas de hoy', 'Entérate de las últimas noticias']
const EACH_MS = 3000
const BREATHING: Step[] = [
  [0.5, 1400],
  [1, 1400],
]

export function PodcastLoading() {
  const [turn, setTurn] = useState(0)
  useEffect(() => {
    const timer = setInterval(() => setTurn((before) => before + 1), EACH_MS)
    return () => clearInterval(timer)
  }, [])
  return (
    <View style={styles.screen}>
      <Repeating property="opacity" from={1} steps={BREATHING}>
        <SvgPodcastIcon width={72} height={72} color={colors.azulTrevandal} />
      </Repeating>
      <Text aria-live="polite" style={styles.text}>
        {TEXTS[turn % TEXTS.length]}
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: SPACING.lg,
    padding: SPACING.lg,
    backgroundColor: colors.white,
  },
  text: { fontFamily: FONT_FAMILY.display, fontSize: FONT_SIZE.md, color: colors.gris60, textAlign: 'center' },
})
