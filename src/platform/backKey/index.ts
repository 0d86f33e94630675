import { useEffect, useEffectEvent } from 'react'
import { BackHandler } from 'react-native'
import type { UseBackKey } from './types'

export const useBackKey: UseBackKey = (isActive, onBack) => {
  const handle = useEffectEvent(onBack)
  useEffect(() => {
    if (!isActive) return
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
      handle()
      return true
    })
    return () => subscription.remove()
  }, [isActive])
}
