import { useState } from 'react'
import { MUNDIAL_CONFIG } from '@/shared/config/mundial'

const LOCK = Date.parse(MUNDIAL_CONFIG.PHASE_LOCK_GROUPS_UTC)

export const isPhaseLocked = () => Date.now() >= LOCK

/** Whether the group stage's picks were closed when the screen opened. Nobody is locked out in the middle of a tap. */
export function usePhaseLock() {
  const [isLocked] = useState(isPhaseLocked)
  return isLocked
}
