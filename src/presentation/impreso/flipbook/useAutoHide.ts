import { useEffect, useRef, useState } from 'react'
import { screenReader } from '@/platform/screenReader'

interface AutoHideOptions {
  autoHideControls: boolean
  autoHideDelay: number
}

/** Controls that go a while after the last touch, but stay for who has to find them by ear. */
export function useAutoHide({ autoHideControls, autoHideDelay }: AutoHideOptions) {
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
    if (autoHideControls) timer.current = setTimeout(() => setIsVisible(false), autoHideDelay)
  }

  useEffect(() => {
    if (!autoHideControls) return
    timer.current = setTimeout(() => setIsVisible(false), autoHideDelay)
    return () => clearTimeout(timer.current)
  }, [autoHideControls, autoHideDelay])
  useEffect(() => {
    void screenReader.isEnabled().then(setIsSpoken, () => {})
    return screenReader.subscribe(setIsSpoken)
  }, [])

  return { isVisible: isVisible || isSpoken, show, hide }
}
