import { useEffect, useEffectEvent, type ComponentType } from 'react'
import { useAppDimensions, useResponsiveDimensions } from './AppDimensionsProvider'

type Dimensions = ReturnType<typeof useResponsiveDimensions>

/** The component with the window's size among its properties. */
export function withResponsiveDimensions<Props extends { dimensions: Dimensions }>(Component: ComponentType<Props>) {
  return function WithResponsiveDimensions(props: Omit<Props, 'dimensions'>) {
    const { dimensions } = useAppDimensions()
    return <Component {...(props as Props)} dimensions={dimensions} />
  }
}

export function useBreakpoint() {
  const { width, isCompact, isTablet } = useResponsiveDimensions()
  if (isCompact) return 'compact'
  return isTablet || width >= 768 ? 'large' : 'regular'
}

/** Hears the window's size at once, and whenever it changes. */
export function useDimensionsChangeListener(listener: (dimensions: Dimensions) => void) {
  const dimensions = useResponsiveDimensions()
  const { width, height } = dimensions
  const tell = useEffectEvent(() => listener(dimensions))
  useEffect(() => tell(), [width, height, listener])
}
