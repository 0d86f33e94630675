import { StyleSheet, View } from 'react-native'
import { colors } from '../theme/colors'

/** How a switch looks. What is pressed is its owner's. */
export const Toggle = ({ isOn }: { isOn: boolean }) => (
  <View style={[styles.track, isOn && styles.trackOn]}>
    <View style={styles.knob} />
  </View>
)

const styles = StyleSheet.create({
  track: {
    width: 48,
    height: 28,
    alignItems: 'flex-start',
    justifyContent: 'center',
    padding: 2,
    borderWidth: 1.5,
    borderColor: colors.gris05,
    borderRadius: 14,
    backgroundColor: colors.grisbase,
  },
  trackOn: { alignItems: 'flex-end', borderColor: colors.azulTrevandal, backgroundColor: colors.azulTrevandal },
  knob: {
    width: 24,
    height: 24,
    borderRadius: 12,
    backgroundColor: colors.white,
    boxShadow: '0 1px 2px rgba(0, 0, 0, 0.2)',
  },
})
