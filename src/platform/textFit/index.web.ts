import { useLayoutEffect, useRef, useState } from 'react'
import type { UseTextFit } from './types'

/** The browser reports no lines, but how wide the text would be. */
export const useTextFit: UseTextFit = (text) => {
  const [cut, setCut] = useState<string>()
  const element = useRef<HTMLElement>(null)

  useLayoutEffect(() => {
    const { scrollWidth = 0, clientWidth = 0 } = element.current ?? {}
    if (scrollWidth > clientWidth) setCut(text)
  }, [text])

  return { fits: cut !== text, textProps: { numberOfLines: 1, ref: element } as object }
}
