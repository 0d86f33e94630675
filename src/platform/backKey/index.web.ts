import { useEffect, useEffectEvent } from 'react'
import { takeBack, watchReader } from './takeBack'
import type { UseBackKey } from './types'

// The app's code is loading, and its navigator listens to nothing yet.
watchReader()

export const useBackKey: UseBackKey = (isActive, onBack) => {
  const handle = useEffectEvent(onBack)
  useEffect(() => {
    if (isActive) return takeBack(() => handle())
  }, [isActive])
}
