import { useIsFocused } from '@react-navigation/native'
import { useEffect, useRef, useState } from 'react'
import { useScrollRest } from '@/platform/scroll'
import { scheduleIdleTask } from '@/shared/utils/scheduleIdleTask'

type Position = 'top' | 'bottom'

const THRESHOLD = 300
const MOVE_MS = 220

/**
 * Where the sticky banner stands: at the top until the reader is well into the article. It moves only when the page is
 * at rest, and one move at a time. Every article begins with it at the top.
 */
export function useBannerPosition(notaId?: string) {
  const isFocused = useIsFocused()
  const [{ position, of }, setState] = useState<{ position: Position; of?: string }>({ position: 'top', of: notaId })
  if (of !== notaId) setState({ position: 'top', of: notaId })

  const endMove = useRef<() => void>(undefined)
  useEffect(() => () => endMove.current?.(), [notaId, isFocused])

  const scrollProps = useScrollRest(({ y }) => {
    const wanted = y > THRESHOLD ? 'bottom' : 'top'
    if (endMove.current || wanted === position) return
    setState({ position: wanted, of: notaId })

    let timer: ReturnType<typeof setTimeout>
    const task = scheduleIdleTask(() => {
      timer = setTimeout(() => endMove.current?.(), MOVE_MS)
    })
    endMove.current = () => {
      task.cancel()
      clearTimeout(timer)
      endMove.current = undefined
    }
  })
  return { position, scrollProps }
}
