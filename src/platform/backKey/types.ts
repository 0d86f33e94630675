/**
 * Calls `onBack` when the reader goes back while something is open that can be closed: with the phone's key or gesture,
 * in a browser with Escape or its back button. What opened last hears it alone.
 */
export type UseBackKey = (isActive: boolean, onBack: () => void) => void
