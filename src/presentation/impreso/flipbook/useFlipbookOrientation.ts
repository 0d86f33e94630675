import { useEffect, useEffectEvent, useRef } from 'react'
import { useWindowDimensions } from 'react-native'
import { orientation as phone } from '@/platform/orientation'
import type { OrientationLock } from '@/platform/orientation/types'
import { log } from '@/shared/lib/log'

interface FlipbookOrientationOptions {
  /** Without it the phone stays as it is, whatever the lock says. */
  allowOrientationChange?: boolean
  /** How the phone may be held while this is on the screen. */
  lockedOrientation?: OrientationLock
  onOrientationChange?: (orientation: 'portrait' | 'landscape') => void
}

async function lockOrientation(to: OrientationLock) {
  try {
    await phone.lock(to)
  } catch (error) {
    log.warn('[useFlipbookOrientation] Failed to lock orientation', error)
  }
}

async function unlockOrientation() {
  try {
    await phone.release()
  } catch (error) {
    log.warn('[useFlipbookOrientation] Failed to unlock orientation', error)
  }
}

/** How the phone is held, and the window that this leaves. */
export function useFlipbookOrientation(options: FlipbookOrientationOptions = {}) {
  const { allowOrientationChange = true, lockedOrientation, onOrientationChange } = options
  const { width, height } = useWindowDimensions()
  const isLandscape = width > height
  const orientation = isLandscape ? 'landscape' : 'portrait'

  const reported = useRef(orientation)
  const report = useEffectEvent(() => onOrientationChange?.(orientation))
  useEffect(() => {
    if (reported.current === orientation) return
    reported.current = orientation
    report()
  }, [orientation])

  useEffect(() => {
    if (!lockedOrientation || !allowOrientationChange) return
    void lockOrientation(lockedOrientation)
    return () => void unlockOrientation()
  }, [lockedOrientation, allowOrientationChange])

  return { orientation, width, height, isLandscape, isPortrait: !isLandscape, lockOrientation, unlockOrientation }
}
