import { useEffect, useRef, useState } from 'react'
import { screenReader } from '@/platform/screenReader'
import { TIMING } from '@/presentation/theme/layoutTokens'

/** Controls that go a while after the last touch, but stay for who has to find them by ear. */
export function useAutoHide() {
  const [isVisible, setIsVisible] = useState(true)
  const [isSpoken, setIsSpoken] = useState(false)
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)

  const hide = () => {
    clearTimeout(timer.current)
    setIsVisible(false)
  }
  const show = () => {
    clearTimeout(timer.current)
    setIsVisible(true)
    timer.current = setTimeout(() => setIsVisible(false), TIMING.autoHideDelayMs)
  }

  useEffect(() => {
    timer.current = setTimeout(() => setIsVisible(false), TIMING.autoHideDelayMs)
    return () => clearTimeout(timer.current)
  }, [])
  useEffect(() => {
    void screenReader.isEnabled().then(setIsSpoken, () => {})
    return screenReader.subscribe(setIsSpoken)
  }, [])

  return { isVisible: isVisible || isSpoken, show, hide }
}
