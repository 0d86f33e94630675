import { useRoute } from '@react-navigation/native'
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native'
import type { NotaSummary } from '@/domain/entities/nota'
import { useMinutoxMinuto } from '@/application/portada/useMinutoxMinuto'
import { colors } from '@/presentation/theme/colors'
import { FONT_FAMILY, FONT_SIZE, scaleFont, SPACING } from '@/presentation/theme/layoutTokens'
import { filterMinutoxMinuto } from '@/shared/utils/filterMinutoxMinuto'
import { MinutoItem } from './cards/MinutoItem'
import { BlockBoundary } from './BlockBoundary'
import { heading } from './heading'

interface MinutoFeedProps {
  /** Without it the feed reads its notes itself. */
  data?: NotaSummary[]
}

/** The latest notes, minute by minute, under their red band. */
export function MinutoFeed({ data }: MinutoFeedProps) {
  const { width } = useWindowDimensions()
  const { name } = useRoute()
  const own = useMinutoxMinuto({ enabled: !data })
  const notas = filterMinutoxMinuto(name, data ?? own.data ?? [])
  if (!notas.length) return null

  const fontSize = scaleFont(FONT_SIZE.xxl, width)
  return (
    <View style={styles.feed}>
      <View style={[styles.band, { minHeight: Math.max(45, fontSize + SPACING.lg) }]}>
        <Text {...heading(2)} style={[styles.title, { fontSize }]}>
          Minuto x Minuto
        </Text>
      </View>
      {notas.map((nota) => (
        <BlockBoundary key={nota.id} name="MinutoItem">
          <MinutoItem item={nota} />
        </BlockBoundary>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  feed: { marginTop: SPACING.md },
  band: { justifyContent: 'center', backgroundColor: colors.rojoMinuto },
  title: { color: colors.white, fontFamily: FONT_FAMILY.display, textAlign: 'center' },
})
