import { useWindowDimensions } from 'react-native'
import { getDeviceCategory, isTablet } from './breakpoints'

/** The window's class, followed as it turns or changes its size. */
export function useDeviceCategory() {
  const { width, height } = useWindowDimensions()
  const device = getDeviceCategory(width)
  return {
    device,
    isPhone: device === 'phone',
    isSmallTablet: device === 'smallTablet',
    isTablet: isTablet(width),
    isLargeTablet: device === 'largeTablet',
    width,
    height,
    isLandscape: width > height,
  }
}
