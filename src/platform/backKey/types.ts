/** Calls `onBack` when the reader goes back by key while something is open that can be closed. */
export type UseBackKey = (isActive: boolean, onBack: () => void) => void
