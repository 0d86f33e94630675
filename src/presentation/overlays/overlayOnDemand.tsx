import { useEffect, useEffectEvent, useState, type ComponentType, type ReactNode } from 'react'

const RETRY_MS = 2000

/**
 * A unit of code that arrives when it is first wanted. One that fails to arrive is asked for again for as long as
 * that lasts: the connection may be back in a moment.
 */
export function useOnDemand<Unit>(load: () => Promise<Unit>, isWanted = true) {
  const [unit, setUnit] = useState<Unit>()
  const isMissing = isWanted && !unit

  const request = useEffectEvent(load)
  useEffect(() => {
    if (!isMissing) return
    let isStillWanted = true
    let timer: ReturnType<typeof setTimeout> | undefined
    const ask = () => {
      request().then(
        (arrived) => isStillWanted && setUnit(() => arrived),
        () => {
          if (isStillWanted) timer = setTimeout(ask, RETRY_MS)
        },
      )
    }
    ask()
    return () => {
      isStillWanted = false
      clearTimeout(timer)
    }
  }, [isMissing])

  return unit
}

/** An overlay whose code arrives when it is first shown. Meanwhile the placeholder stands in. */
export function overlayOnDemand<Props extends { visible: boolean }>(
  load: () => Promise<ComponentType<Props>>,
  placeholder: ReactNode = null,
) {
  return function OverlayOnDemand(props: Props) {
    const Overlay = useOnDemand(load, props.visible)
    if (!Overlay) return props.visible ? placeholder : null
    return <Overlay {...props} />
  }
}
