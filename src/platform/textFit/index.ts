import { useState } from 'react'
import type { UseTextFit } from './types'

/** Whether a text of one line is drawn whole. */
export const useTextFit: UseTextFit = (text) => {
  const [cut, setCut] = useState<string>()
  return {
    fits: cut !== text,
    textProps: {
      numberOfLines: 1,
      onTextLayout({ nativeEvent: { lines } }) {
        if (lines[0] && lines[0].text.trimEnd() !== text) setCut(text)
      },
    },
  }
}
