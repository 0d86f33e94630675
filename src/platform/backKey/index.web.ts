import { useEffect, useEffectEvent } from 'react'
import type { UseBackKey } from './types'

/** Escape stands for the phone's key. The toolkit's modals hear it first and keep it to themselves. */
export const useBackKey: UseBackKey = (isActive, onBack) => {
  const handle = useEffectEvent(onBack)
  useEffect(() => {
    if (!isActive) return
    const listener = ({ key }: KeyboardEvent) => {
      if (key === 'Escape') handle()
    }
    window.addEventListener('keyup', listener)
    return () => window.removeEventListener('keyup', listener)
  }, [isActive])
}
