import { useEffect, useEffectEvent } from 'react'
import { takeBack, watchReader } from './takeBack'
import type { UseBackKey } from './types'

// While the app is first drawn.
watchReader()

export const useBackKey: UseBackKey = (isActive, onBack) => {
  const handle = useEffectEvent(onBack)
  useEffect(() => {
    if (isActive) return takeBack(() => handle())
  }, [isActive])
}
