import type { PropsWithChildren } from 'react'
import { StyleSheet } from 'react-native'
import { Svg } from 'react-native-svg'

interface DrawingProps extends PropsWithChildren {
  width: number
  height: number
  viewBox: string
}

/** Fits a drawing inside the given size, which it keeps in a crowded row, in a browser too. */
export const Drawing = ({ children, ...props }: DrawingProps) => (
  <Svg {...props} style={styles.drawing}>
    {children}
  </Svg>
)

const styles = StyleSheet.create({ drawing: { flexShrink: 0 } })
