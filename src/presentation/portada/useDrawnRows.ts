import { useEffect, useEffectEvent, useRef, useState, type ReactNode } from 'react'
import { useWindowDimensions, type View } from 'react-native'

export interface PortadaRow {
  key: string
  /** Nothing while its notes are missing. */
  content: ReactNode
  /** Some of its notes are on their way for the first time. */
  isAwaited?: boolean
}

/** How long the page waits for a row's notes before it goes on without them. */
const PATIENCE_MS = 1500
const LOOK_AGAIN_MS = 500

/**
 * The opening fills the first screen. The others follow in their order, one a frame, before the reader gets there: as
 * transitions they would begin anew with each touch, and hold the scroll up for longer. A row whose notes come late takes
 * its place while that is below the screen, so that nothing moves under the reader's finger.
 */
export function useDrawnRows(rows: PortadaRow[]) {
  const { height } = useWindowDimensions()
  const [drawn, setDrawn] = useState<string[]>([])
  const [isPatient, setIsPatient] = useState(true)
  useEffect(() => {
    const timer = setTimeout(() => setIsPatient(false), PATIENCE_MS)
    return () => clearTimeout(timer)
  }, [])

  const isDrawn = ({ key }: PortadaRow) => key === rows[0]?.key || drawn.includes(key)
  const isWaitedFor = ({ isAwaited = false }: PortadaRow) => isPatient && isAwaited
  const add = useEffectEvent((key: string) => setDrawn((before) => [...before, key]))

  const last = rows.findLastIndex(isDrawn)
  const next = rows.slice(last + 1).find((row) => row.content || isWaitedFor(row))
  const nextKey = next && !isWaitedFor(next) ? next.key : undefined
  useEffect(() => {
    if (!nextKey) return
    const frame = requestAnimationFrame(() => add(nextKey))
    return () => cancelAnimationFrame(frame)
  }, [nextKey])

  const late = rows.slice(0, last).find((row) => row.content && !isDrawn(row))
  const lateKey = late?.key
  const follower = late && rows.slice(rows.indexOf(late)).find(isDrawn)
  const followerView = useRef<View>(null)
  const addBelowScreen = useEffectEvent((key: string) =>
    followerView.current?.measureInWindow((_x, y) => {
      if (y >= height) add(key)
    }),
  )
  useEffect(() => {
    if (!lateKey) return
    const timer = setInterval(() => addBelowScreen(lateKey), LOOK_AGAIN_MS)
    return () => clearInterval(timer)
  }, [lateKey])

  return rows.filter(isDrawn).map((row) => ({ ...row, ref: row === follower ? followerView : undefined }))
}
