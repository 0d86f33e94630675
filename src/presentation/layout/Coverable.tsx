import { View, type ViewProps } from 'react-native'

export interface CoverableProps extends Omit<ViewProps, 'aria-hidden'> {
  isCovered: boolean
}

/**
 * Content that a layer above can cover: meanwhile a screen reader passes it by. It stays a view of its own, or Android
 * would draw what has an elevation inside it above the layer.
 */
export const Coverable = ({ isCovered, ...props }: CoverableProps) => (
  <View aria-hidden={isCovered} collapsable={false} {...props} />
)
