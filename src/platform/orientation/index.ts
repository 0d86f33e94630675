import * as Screen from 'expo-screen-orientation'
import { device } from '../device'
import type { Orientation } from './types'

const lock: Orientation['lock'] = (to) =>
  to === 'all'
    ? Screen.unlockAsync()
    : Screen.lockAsync(to === 'portrait' ? Screen.OrientationLock.PORTRAIT_UP : Screen.OrientationLock.LANDSCAPE)

export const orientation: Orientation = {
  lock,
  release: () => lock(device.isTablet ? 'all' : 'portrait'),
  isHeldUpright: !device.isTablet,
}
