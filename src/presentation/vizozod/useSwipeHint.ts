import { useEffect, useState } from 'react'
import { useVizozodUiStore, visitsRestored } from '@/application/vizozod/useVizozodUiStore'
import { scheduleIdleTask } from '@/shared/utils/scheduleIdleTask'

/** Whether to tell the reader that the feed is swiped: on the first visits, until they do it. */
export function useSwipeHint() {
  const [isShown, setIsShown] = useState(false)

  useEffect(() => {
    const task = scheduleIdleTask(async () => {
      await visitsRestored
      setIsShown(useVizozodUiStore.getState().registerSwipeIndicatorVisit())
    })
    return () => task.cancel()
  }, [])

  return { isShown, hide: () => setIsShown(false) }
}
