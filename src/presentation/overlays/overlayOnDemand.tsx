import { useEffect, useState, type ComponentType, type ReactNode } from 'react'

const RETRY_MS = 2000

/**
 * An overlay whose code arrives when it is first shown. Code that fails to arrive is asked for again for as long as the
 * overlay is wanted: the connection may be back in a moment. Meanwhile the placeholder stands in.
 */
export function overlayOnDemand<Props extends { visible: boolean }>(
  load: () => Promise<ComponentType<Props>>,
  placeholder: ReactNode = null,
) {
  return function OverlayOnDemand(props: Props) {
    const [Overlay, setOverlay] = useState<ComponentType<Props>>()
    const isMissing = props.visible && !Overlay

    useEffect(() => {
      if (!isMissing) return
      let isWanted = true
      let timer: ReturnType<typeof setTimeout> | undefined
      const request = () => {
        load().then(
          (arrived) => isWanted && setOverlay(() => arrived),
          () => {
            if (isWanted) timer = setTimeout(request, RETRY_MS)
          },
        )
      }
      request()
      return () => {
        isWanted = false
        clearTimeout(timer)
      }
    }, [isMissing])

    if (!Overlay) return isMissing ? placeholder : null
    return <Overlay {...props} />
  }
}
