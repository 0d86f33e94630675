import { createContext, useContext, useEffect, useState, type PropsWithChildren } from 'react'
import { useWindowDimensions } from 'react-native'
import { orientation } from '@/platform/orientation'
import { log } from '@/shared/lib/log'
import { useUserTypeStore } from '../cuenta/useUserTypeStore'

/** A larger change of width than this is a turned or divided window. */
const SIGNIFICANT_CHANGE = 50
const LAYOUT_MS = 100

const AppDimensionsContext = createContext<{
  dimensions: ReturnType<typeof useResponsiveDimensions>
  /** Nothing tells the app that it shares the screen. */
  isMultitaskingActive: boolean
  /** For a moment after the window was turned or divided. */
  needsLayout: boolean
} | null>(null)

/** The window's size, shared by the whole app. */
export function AppDimensionsProvider({ children }: PropsWithChildren) {
  const dimensions = useResponsiveDimensions()
  const { width, height } = dimensions
  const [lastWidth, setLastWidth] = useState(width)
  const needsLayout = Math.abs(width - lastWidth) > SIGNIFICANT_CHANGE

  useEffect(() => {
    if (!needsLayout) return
    log.info('[AppDimensions] Cambio significativo de tamaño detectado', { previousWidth: lastWidth, newWidth: width })
    const timer = setTimeout(() => setLastWidth(width), LAYOUT_MS)
    return () => clearTimeout(timer)
  }, [needsLayout, lastWidth, width])

  // Cards are made for the recorded size: a tablet that is turned would cut them off.
  const recorded = useUserTypeStore((state) => state.currentDevice)
  useEffect(() => {
    if (!recorded || Math.abs(width - recorded.deviceWidth) <= SIGNIFICANT_CHANGE) return
    if (orientation.isHeldUpright && width > height) return
    useUserTypeStore.setState({ currentDevice: { ...recorded, deviceWidth: width, deviceHeight: height } })
  }, [recorded, width, height])

  return (
    <AppDimensionsContext value={{ dimensions, isMultitaskingActive: false, needsLayout }}>
      {children}
    </AppDimensionsContext>
  )
}

export function useAppDimensions() {
  const value = useContext(AppDimensionsContext)
  if (!value) throw new Error('useAppDimensions debe usarse dentro de AppDimensionsProvider')
  return value
}

export function useResponsiveDimensions() {
  const { width, height, scale, fontScale } = useWindowDimensions()
  return {
    width,
    height,
    scale,
    fontScale,
    isLandscape: width > height,
    isTablet: Math.min(width, height) >= 600,
    isCompact: width < 350,
    aspectRatio: width / height,
  }
}
