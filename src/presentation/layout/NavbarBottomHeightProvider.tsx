import { createContext, useContext, useState, type PropsWithChildren } from 'react'
import { useWindowDimensions } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { getNavbarBottomHeight } from '@/presentation/theme/layoutTokens'

// Apart, so that the bar, which only reports its height, is not drawn again when that changes.
const HeightContext = createContext(56)
const SetterContext = createContext<(height: number) => void>(() => {})

/** Tells the screens how much room the bottom bar takes. */
export function NavbarBottomHeightProvider({ children }: PropsWithChildren) {
  const { height: windowHeight } = useWindowDimensions()
  const { bottom } = useSafeAreaInsets()
  // As high as the bar will be, so that what floats above it doesn't move once it has been measured.
  const [height, setHeight] = useState(getNavbarBottomHeight(windowHeight) + bottom)
  const [reportHeight] = useState(() => (next: number) => {
    if (next > 0) setHeight(next)
  })
  return (
    <SetterContext value={reportHeight}>
      <HeightContext value={height}>{children}</HeightContext>
    </SetterContext>
  )
}

export const useNavbarBottomHeight = () => useContext(HeightContext)

export const useSetNavbarBottomHeight = () => useContext(SetterContext)
