import type { ComponentType } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'

interface LoopingVideoProps {
  url: string
  style?: StyleProp<ViewStyle>
  onFirstFrame: () => void
}

/** Plays from its start, silently and without end, for as long as it is mounted. It fills its box. */
export type LoopingVideoComponent = ComponentType<LoopingVideoProps>
