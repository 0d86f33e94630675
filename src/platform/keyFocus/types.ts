import type { FocusEvent } from 'react-native'

/** Whether something got the focus from a key, so that it may move to where the reader sees it. */
export type IsKeyFocus = (event: FocusEvent) => boolean
