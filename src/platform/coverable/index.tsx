import { View } from 'react-native'
import type { CoverableComponent } from './types'

/** Stays a view of its own, or Android would draw what has an elevation inside it above the layers over it. */
export const Coverable: CoverableComponent = ({ isCovered, isCovering, ...props }) => (
  <View aria-hidden={isCovered} accessibilityViewIsModal={isCovering} collapsable={false} {...props} />
)
