import { startTransition, useEffect, useState } from 'react'
import { scheduleIdleTask } from '@/shared/utils/scheduleIdleTask'

/** Beyond the edges of the screen, in points. */
const DISTANCES = [250, 1200, 2400, 4800, 9000]

/** How far ahead a list draws: the first screen comes alone, the rest in idle moments, before the reader gets there. */
export function useDrawDistance() {
  const [step, setStep] = useState(0)
  useEffect(() => {
    if (step === DISTANCES.length - 1) return
    const task = scheduleIdleTask(() => startTransition(() => setStep(step + 1)), { timeout: 1000 })
    return () => task.cancel()
  }, [step])
  return DISTANCES[step]
}
