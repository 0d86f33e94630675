import { StyleSheet } from 'react-native'
import { SPACING } from '@/presentation/theme/layoutTokens'

const AD_HEIGHT = 250
const LABEL_HEIGHT = 24

export const adBoxStyles = StyleSheet.create({
  // From the first moment on, so that an ad that comes later pushes nothing away.
  room: {
    minHeight: AD_HEIGHT + LABEL_HEIGHT,
    marginTop: SPACING.xsLg,
    marginBottom: SPACING.lg,
    alignItems: 'center',
    justifyContent: 'center',
  },
  label: { height: LABEL_HEIGHT },
})
