import { useState } from 'react'
import type { ImageLoadEventData } from 'expo-image'

/** Width over height of every picture met so far, by its address. */
const known = new Map<string, number>()

/** A picture's proportions, which only the picture itself tells. */
export function useImageRatio(url: string) {
  const [measured, setMeasured] = useState<{ url: string; ratio?: number }>()
  const current = measured?.url === url ? measured : undefined

  return {
    ratio: current?.ratio ?? known.get(url),
    /** The picture is there, or will never be. */
    isSettled: current !== undefined || known.has(url),
    onLoad({ source: { width, height } }: Pick<ImageLoadEventData, 'source'>) {
      const ratio = width && height ? width / height : undefined
      if (ratio) known.set(url, ratio)
      setMeasured({ url, ratio })
    },
    onError: () => setMeasured({ url }),
  }
}
