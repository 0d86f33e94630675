import { useEffect, useEffectEvent } from 'react'
import { takeBack } from './takeBack'
import type { UseBackKey } from './types'

export const useBackKey: UseBackKey = (isActive, onBack) => {
  const handle = useEffectEvent(onBack)
  useEffect(() => {
    if (isActive) return takeBack(() => handle())
  }, [isActive])
}
