import { useEffect, useEffectEvent, useState } from 'react'
import { onReaderChange } from './readerChange'

/** What a reader has typed or opened on a screen. It goes when they leave, also where the screen stays open below others. */
export function useReaderState<T>(first: T) {
  const state = useState(first)
  // Who logs in is still the one who has typed.
  const forget = useEffectEvent((wasStranger: boolean) => wasStranger || state[1](first))
  useEffect(() => onReaderChange((wasStranger) => forget(wasStranger)), [])
  return state
}
