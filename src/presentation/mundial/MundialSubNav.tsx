import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native'
import { useTabInView } from '@/presentation/layout/tabbar/useTabInView'
import { colors } from '@/presentation/theme/colors'
import { BORDER_WIDTH, FONT_FAMILY, FONT_SIZE, RADIUS, SPACING } from '@/presentation/theme/layoutTokens'

export const MUNDIAL_TABS = ['Hoy', 'Calendario', 'México', 'Grupos', 'Top', 'SIMULADOR'] as const
export type MundialTab = (typeof MUNDIAL_TABS)[number]

interface MundialSubNavProps {
  activeTab: MundialTab
  onTabChange: (tab: MundialTab) => void
}

export function MundialSubNav({ activeTab, onTabChange }: MundialSubNavProps) {
  const { listProps, onTabLayout } = useTabInView({ key: activeTab, isPinned: true })
  return (
    <View style={styles.strip}>
      <ScrollView
        {...listProps}
        horizontal
        role="tablist"
        aria-label="Secciones del Mundial"
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.tabs}
      >
        {MUNDIAL_TABS.map((tab) => {
          const isActive = tab === activeTab
          return (
            <Pressable
              key={tab}
              role="tab"
              aria-label={tab}
              aria-selected={isActive}
              onPress={() => onTabChange(tab)}
              onLayout={({ nativeEvent }) => onTabLayout(tab, nativeEvent.layout)}
              style={styles.tab}
            >
              <Text maxFontSizeMultiplier={1.4} style={[styles.label, isActive && styles.activeLabel]}>
                {tab}
              </Text>
            </Pressable>
          )
        })}
      </ScrollView>
    </View>
  )
}

const styles = StyleSheet.create({
  strip: {
    borderBottomWidth: BORDER_WIDTH.hairline,
    borderBottomColor: colors.borderLine,
    backgroundColor: colors.white,
  },
  tabs: { gap: SPACING.xxsLg, paddingHorizontal: SPACING.md },
  // Taller than the button that is seen, for the thumb's sake.
  tab: { flexShrink: 0, minHeight: 48, justifyContent: 'center' },
  label: {
    paddingHorizontal: SPACING.sm,
    paddingVertical: SPACING.xxsLg,
    borderWidth: BORDER_WIDTH.thin,
    borderColor: colors.gris20,
    borderRadius: RADIUS.sm,
    backgroundColor: colors.white,
    color: colors.gris60,
    fontFamily: FONT_FAMILY.bold,
    fontSize: FONT_SIZE.caption,
  },
  activeLabel: { borderColor: colors.azulTrevandal, backgroundColor: colors.azulTrevandal, color: colors.white },
})
