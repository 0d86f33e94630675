import { useState } from 'react'
import { useWindowDimensions } from 'react-native'
import { useUserTypeStore } from '@/application/cuenta/useUserTypeStore'

/** A smaller change is not worth laying out the screen again. */
const MARGIN = 2

/** The size that cards and carousels are made for: the device's as the session recorded it, else the window's. */
export default function useEffectiveDeviceSize() {
  const window = useWindowDimensions()
  const device = useUserTypeStore((state) => state.currentDevice)
  const [held, setHeld] = useState({ width: window.width, height: window.height })

  const width = device?.deviceWidth ?? window.width
  const height = device?.deviceHeight ?? window.height
  if (Math.abs(width - held.width) > MARGIN || Math.abs(height - held.height) > MARGIN) setHeld({ width, height })

  return held
}
