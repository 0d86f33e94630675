import { useEffect, useLayoutEffect, useRef } from 'react'
import { View } from 'react-native'
import type { CoverableComponent } from './types'

const FOCUSABLE = 'a[href], button, input, textarea, [tabindex]'

export const Coverable: CoverableComponent = ({ isCovered, isCovering = false, ...props }) => {
  const view = useRef<View>(null)
  const focused = useRef<Element>(null)
  const elementOf = () => view.current as unknown as HTMLElement | null

  useLayoutEffect(() => {
    const element = elementOf()
    if (!element) return
    if (isCovered) focused.current = document.activeElement
    element.inert = isCovered
    if (isCovered) return
    // Back to where it was, unless another dialog has it.
    const { current } = focused
    const isTaken = document.activeElement?.closest('[aria-modal=true]')
    if (!isTaken && current instanceof HTMLElement && element.contains(current)) current.focus({ preventScroll: true })
  }, [isCovered])

  useEffect(() => {
    const element = elementOf()
    if (isCovering && !element?.contains(document.activeElement))
      element?.querySelector<HTMLElement>(FOCUSABLE)?.focus({ preventScroll: true })
  }, [isCovering])

  return <View ref={view} aria-modal={isCovering || undefined} {...props} />
}
