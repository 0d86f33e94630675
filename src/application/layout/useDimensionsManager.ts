import { useWindowDimensions } from 'react-native'
import { useUserTypeStore } from '@/application/cuenta/useUserTypeStore'
import { getCartonesWrapperMultipliers } from '@/shared/utils/dimensions/layoutSizes'

interface DimensionsOptions {
  /** The window, or the device as the session recorded it. */
  source?: 'direct' | 'store'
  calculateCartones?: boolean
  /** Takes the recorded size when the window's is nearly the same. */
  enableThreshold?: boolean
  thresholdPx?: number
}

interface Dimensions {
  deviceWidth: number
  deviceHeight: number
  halfWidth: number
  halfHeight: number
  aspectRatio: number
}

interface CartonesDimensions extends Dimensions {
  cardWidth: number
  cardHeight: number
  imageWrapperWidth: number
  imageWrapperHeight: number
}

export default function useDimensionsManager(
  options: DimensionsOptions & { calculateCartones: true },
): CartonesDimensions
export default function useDimensionsManager(options?: DimensionsOptions): Dimensions
export default function useDimensionsManager({
  source = 'direct',
  calculateCartones = false,
  enableThreshold = false,
  thresholdPx = 2,
}: DimensionsOptions = {}): Dimensions | CartonesDimensions {
  const window = useWindowDimensions()
  const device = useUserTypeStore((state) => state.currentDevice)

  let width = source === 'store' ? (device?.deviceWidth ?? 360) : window.width
  let height = source === 'store' ? (device?.deviceHeight ?? 640) : window.height
  if (enableThreshold && device) {
    const recordedWidth = device.deviceWidth || width
    const recordedHeight = device.deviceHeight || height
    if (Math.abs(width - recordedWidth) <= thresholdPx && Math.abs(height - recordedHeight) <= thresholdPx) {
      width = recordedWidth
      height = recordedHeight
    }
  }

  const dimensions = {
    deviceWidth: width,
    deviceHeight: height,
    halfWidth: width / 2,
    halfHeight: height / 2,
    aspectRatio: width / height,
  }
  if (!calculateCartones) return dimensions

  const share = getCartonesWrapperMultipliers(width, height)
  const cardWidth = width * share.w
  const cardHeight = height * share.h
  return { ...dimensions, cardWidth, cardHeight, imageWrapperWidth: cardWidth, imageWrapperHeight: cardHeight }
}

export const useParentDimensionCalculator = () => useDimensionsManager({ source: 'direct', calculateCartones: true })

export const useStaticDeviceSize = () => useDimensionsManager({ source: 'direct' })

/** Unlike the hook of this name in a module of its own, it never looks at the window. */
export const useEffectiveDeviceSize = () => useDimensionsManager({ source: 'store', enableThreshold: true })
