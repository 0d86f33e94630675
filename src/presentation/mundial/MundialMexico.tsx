import { ScrollView, StyleSheet, Text, View } from 'react-native'
import { useMexicoFixtures } from '@/application/mundial/useMexicoFixtures'
import { heading } from '@/presentation/components/heading'
import { colors } from '@/presentation/theme/colors'
import { FONT_FAMILY, FONT_SIZE, IMAGE_SIZE, LETTER_SPACING, RADIUS, SPACING } from '@/presentation/theme/layoutTokens'
import { useDeviceCategory } from '@/presentation/theme/useDeviceCategory'
import { MUNDIAL_CONFIG } from '@/shared/config/mundial'
import { MatchCard } from './MatchCard'
import type { MatchListProps } from './MundialHoy'
import { TabContent } from './TabContent'
import { TeamFlag } from './TeamFlag'

/** The national team: how it is doing, and its matches. */
export function MundialMexico({ onMatchPress }: MatchListProps) {
  const { fixtures, summary, isLoading, error, refetch } = useMexicoFixtures()
  const { isTablet } = useDeviceCategory()
  const flagSize = isTablet ? IMAGE_SIZE.flagHeroLg : IMAGE_SIZE.flagHero

  return (
    <View style={styles.tab}>
      <View style={[styles.card, isTablet && styles.tabletCard]}>
        <View style={styles.band}>
          <TeamFlag teamId={MUNDIAL_CONFIG.MEXICO_TEAM_ID} size={flagSize} accessibilityLabel="México" />
          <View>
            <Text {...heading(2)} style={styles.team}>
              México
            </Text>
            <Text style={styles.tournament}>Mundial 2026</Text>
          </View>
        </View>
        <View style={styles.numbers}>
          <Count label="Jugados" value={summary.played} />
          <Count label="Ganados" value={summary.won} />
          <Count label="Goles" value={summary.goals} />
          <Count label="Partidos" value={summary.total} />
        </View>
      </View>
      <Text {...heading(2)} style={[styles.header, isTablet && styles.tabletHeader]}>
        Partidos
      </Text>
      <TabContent
        loading={isLoading}
        error={error}
        onRetry={refetch}
        failure="No pudimos cargar los partidos de México."
        empty={<Text style={styles.empty}>No hay partidos disponibles.</Text>}
      >
        {fixtures.length > 0 && (
          <ScrollView contentContainerStyle={styles.list}>
            {fixtures.map((fixture) => (
              <MatchCard key={fixture.id} fixture={fixture} onPress={() => onMatchPress(fixture.id)} />
            ))}
          </ScrollView>
        )}
      </TabContent>
    </View>
  )
}

function Count({ label, value }: { label: string; value: number }) {
  return (
    <View style={styles.count}>
      <Text maxFontSizeMultiplier={1.4} style={styles.value}>
        {value}
      </Text>
      <Text maxFontSizeMultiplier={1.2} style={styles.label}>
        {label}
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({
  tab: { flex: 1 },
  card: {
    margin: SPACING.md,
    borderRadius: RADIUS.xl,
    overflow: 'hidden',
    backgroundColor: colors.white,
    borderWidth: 1,
    borderColor: colors.borderSutil,
  },
  tabletCard: { marginHorizontal: SPACING.xl },
  band: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACING.sm,
    paddingHorizontal: SPACING.md,
    paddingVertical: SPACING.sm,
    backgroundColor: colors.mexicoGreen,
  },
  team: { color: colors.white, fontFamily: FONT_FAMILY.bold, fontSize: FONT_SIZE.xlLg },
  tournament: { color: colors.blanco80, fontFamily: FONT_FAMILY.regular, fontSize: FONT_SIZE.captionLg },
  numbers: { flexDirection: 'row', paddingVertical: SPACING.sm },
  count: { width: '25%', alignItems: 'center' },
  value: { color: colors.azulTrevandal, fontFamily: FONT_FAMILY.bold, fontSize: FONT_SIZE.xxl },
  label: { color: colors.gris60, fontFamily: FONT_FAMILY.regular, fontSize: FONT_SIZE.caption },
  header: {
    paddingHorizontal: SPACING.md,
    paddingVertical: SPACING.xs,
    backgroundColor: colors.gris05,
    color: colors.azulTrevandal,
    fontFamily: FONT_FAMILY.bold,
    fontSize: FONT_SIZE.sm,
    letterSpacing: LETTER_SPACING.uppercase,
    textTransform: 'uppercase',
  },
  tabletHeader: { paddingHorizontal: SPACING.xl },
  list: { paddingHorizontal: SPACING.xs, paddingBottom: SPACING.xxl },
  empty: {
    padding: SPACING.lg,
    color: colors.gris60,
    fontFamily: FONT_FAMILY.regular,
    fontSize: FONT_SIZE.sm,
    textAlign: 'center',
  },
})
