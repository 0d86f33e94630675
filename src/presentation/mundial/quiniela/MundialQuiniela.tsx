import { useState } from 'react'
import { Pressable, StyleSheet, Text, View } from 'react-native'
import { useUserTypeStore } from '@/application/cuenta/useUserTypeStore'
import { usePhaseLock } from '@/application/mundial/quiniela/usePhaseLock'
import { useIsAnonymous, useSavedPicks } from '@/application/mundial/quiniela/useSavedPicks'
import { useMundialStandings } from '@/application/mundial/useMundialStandings'
import type { WorldCupStanding } from '@/domain/entities/mundial'
import type { GroupPrediction } from '@/domain/entities/quiniela'
import { StaleDataBanner } from '@/presentation/components/StaleDataBanner'
import { LoginInvitation } from '@/presentation/cuenta/LoginInvitation'
import { KeyboardRoom } from '@/presentation/components/KeyboardRoom'
import { colors } from '@/presentation/theme/colors'
import { BORDER_WIDTH, FONT_FAMILY, FONT_SIZE, SPACING } from '@/presentation/theme/layoutTokens'
import { TabContent } from '../TabContent'
import { FriendsPools } from './FriendsPools'
import { GlobalPool } from './GlobalPool'
import { FRIENDS_VIEW, GLOBAL_VIEW, useTabView } from './tabViews'

const TABS = ['Competencia Global', 'Compite con Amigos'] as const

interface MundialQuinielaProps {
  /** Fixed data in place of the services'. */
  screenMockOverrides?: {
    standings?: WorldCupStanding[][]
    isAnonymous?: boolean
    disableSessionBootstrap?: boolean
    onSaveGroups?: (picks: GroupPrediction[]) => Promise<unknown>
  }
}

/** The prediction pool: who comes first, second and third in each group. */
export default function MundialQuiniela({ screenMockOverrides: mock = {} }: MundialQuinielaProps) {
  const isNobody = useIsAnonymous()
  const readerId = useUserTypeStore(({ usuario }) => usuario?.id)
  if (mock.isAnonymous ?? isNobody) return <LoginInvitation title="Simulador" />
  return <Quiniela key={readerId} screenMockOverrides={mock} />
}

/** What one reader has typed, opened and waited for. It goes with them. */
function Quiniela({ screenMockOverrides: mock = {} }: MundialQuinielaProps) {
  const live = useMundialStandings({ enabled: !mock.standings })
  const isLocked = usePhaseLock()
  const saved = useSavedPicks(!mock.disableSessionBootstrap)
  const [tab, setTab] = useState<(typeof TABS)[number]>(TABS[0])
  const global = useTabView(GLOBAL_VIEW)
  const friends = useTabView(FRIENDS_VIEW)

  const standings = mock.standings ?? live.standings
  return (
    <TabContent
      loading={live.isLoading}
      error={live.error}
      onRetry={live.refetch}
      failure="No pudimos cargar los grupos."
    >
      {standings.length > 0 && (
        <>
          <View role="tablist" style={styles.tabs}>
            {TABS.map((name) => {
              const isActive = name === tab
              return (
                <Pressable
                  key={name}
                  role="tab"
                  aria-selected={isActive}
                  onPress={() => setTab(name)}
                  style={[styles.tab, isActive && styles.activeTab]}
                >
                  <Text maxFontSizeMultiplier={1.4} style={[styles.label, isActive && styles.activeLabel]}>
                    {name}
                  </Text>
                </Pressable>
              )
            })}
          </View>
          <StaleDataBanner
            visible={saved.hasFailed}
            isRetrying={saved.isLoading}
            message="No pudimos cargar tus predicciones guardadas."
            onRetry={() => void saved.load()}
          />
          {tab === 'Competencia Global' ? (
            <GlobalPool standings={standings} isLocked={isLocked} onSaveGroups={mock.onSaveGroups} {...global} />
          ) : (
            <KeyboardRoom>
              <FriendsPools standings={standings} isLocked={isLocked} saved={saved} {...friends} />
            </KeyboardRoom>
          )}
        </>
      )}
    </TabContent>
  )
}

const styles = StyleSheet.create({
  tabs: {
    flexDirection: 'row',
    borderBottomWidth: BORDER_WIDTH.thin,
    borderBottomColor: colors.gris15,
    backgroundColor: colors.white,
  },
  tab: {
    flex: 1,
    minHeight: 48,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: SPACING.xxs,
    borderBottomWidth: BORDER_WIDTH.thick,
    borderBottomColor: colors.transparent,
  },
  activeTab: { borderBottomColor: colors.azulTrevandal },
  label: { color: colors.gris60, fontFamily: FONT_FAMILY.regular, fontSize: FONT_SIZE.sm, textAlign: 'center' },
  activeLabel: { color: colors.azulTrevandal, fontFamily: FONT_FAMILY.bold },
})
