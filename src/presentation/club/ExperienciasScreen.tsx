import { StyleSheet } from 'react-native'
import { SafeAreaView } from 'react-native-safe-area-context'
import { ScreenErrorBoundary } from '@/presentation/navigation/ScreenErrorBoundary'
import { ExperienceComponent } from '@/presentation/portada/eventos/ExperienceComponent'
import { colors } from '@/presentation/theme/colors'

/** The newspaper's events, on a screen of their own. */
export default function ExperienciasScreen() {
  return (
    <ScreenErrorBoundary screenName="ExperienciasScreen">
      <SafeAreaView edges={['left', 'right', 'bottom']} style={styles.screen}>
        <ExperienceComponent standalone />
      </SafeAreaView>
    </ScreenErrorBoundary>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1, justifyContent: 'center', backgroundColor: colors.white },
})
