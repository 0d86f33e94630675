import { useState } from 'react'
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native'
import type { FixtureEvent, FixtureLineup, FixtureStatistics } from '@/domain/entities/mundial'
import LoadingScreen from '@/presentation/atoms/LoadingScreen'
import { colors } from '@/presentation/theme/colors'
import { BORDER_WIDTH, FONT_FAMILY, FONT_SIZE, SPACING } from '@/presentation/theme/layoutTokens'
import { useDeviceCategory } from '@/presentation/theme/useDeviceCategory'
import { MatchEvents } from './MatchEvents'
import { MatchLineups } from './MatchLineups'
import { MatchStats } from './MatchStats'

interface MatchSectionsProps {
  events: FixtureEvent[]
  lineups: FixtureLineup[]
  statistics: FixtureStatistics[]
  isLoading?: boolean
  onGoHome?: () => void
}

const SECTIONS = [
  { key: 'eventos', label: 'Eventos' },
  { key: 'alineaciones', label: 'Alineaciones' },
  { key: 'stats', label: 'Stats' },
] as const

type Section = (typeof SECTIONS)[number]['key']

/** The reports of a match, one at a time. */
export function MatchSections(reports: MatchSectionsProps) {
  const [selected, setSelected] = useState<Section>('eventos')
  const { isTablet } = useDeviceCategory()
  return (
    <>
      <ScrollView
        horizontal
        role="tablist"
        showsHorizontalScrollIndicator={false}
        style={styles.strip}
        contentContainerStyle={isTablet ? styles.tabletTabs : styles.tabs}
      >
        {SECTIONS.map(({ key, label }) => {
          const isSelected = key === selected
          return (
            <Pressable
              key={key}
              role="tab"
              aria-selected={isSelected}
              onPress={() => setSelected(key)}
              style={[styles.tab, isSelected && styles.selectedTab]}
            >
              <Text style={[styles.label, isSelected && styles.selectedLabel]}>{label}</Text>
            </Pressable>
          )
        })}
      </ScrollView>
      <View style={styles.content}>
        <Report section={selected} {...reports} />
      </View>
    </>
  )
}

function Report({
  section,
  events,
  lineups,
  statistics,
  isLoading,
  onGoHome,
}: MatchSectionsProps & { section: Section }) {
  if (section === 'eventos') {
    if (isLoading) return <LoadingScreen onGoHome={onGoHome} />
    return events.length ? (
      <MatchEvents events={events} />
    ) : (
      <Text style={styles.empty}>Sin eventos registrados aún.</Text>
    )
  }
  if (section === 'alineaciones') {
    if (lineups.length) return <MatchLineups lineups={lineups} />
    return <Text style={styles.empty}>Alineaciones no disponibles aún.</Text>
  }
  const [home, away] = statistics
  if (home && away) return <MatchStats home={home} away={away} />
  return <Text style={styles.empty}>Estadísticas no disponibles aún.</Text>
}

const styles = StyleSheet.create({
  strip: { flexGrow: 0, borderBottomWidth: BORDER_WIDTH.hairline, borderBottomColor: colors.borderLine },
  tabs: { paddingHorizontal: SPACING.md },
  tabletTabs: { paddingHorizontal: SPACING.xl },
  tab: {
    minHeight: 48,
    justifyContent: 'center',
    paddingHorizontal: SPACING.sm,
    borderBottomWidth: BORDER_WIDTH.thick,
    borderBottomColor: colors.transparent,
  },
  selectedTab: { borderBottomColor: colors.azulTrevandal },
  label: { color: colors.gris60, fontFamily: FONT_FAMILY.regular, fontSize: FONT_SIZE.sm },
  selectedLabel: { color: colors.azulTrevandal, fontFamily: FONT_FAMILY.bold },
  content: { flex: 1 },
  empty: {
    padding: SPACING.xl,
    color: colors.gris60,
    fontFamily: FONT_FAMILY.regular,
    fontSize: FONT_SIZE.sm,
    textAlign: 'center',
  },
})
