/** "all" turns with the device, as far as its owner allows. */
export type OrientationLock = 'portrait' | 'landscape' | 'all'

export interface Orientation {
  /** Turns the app and holds it there. Rejects when the device refuses. */
  lock(to: OrientationLock): Promise<void>
  /** What the app does by itself: upright on a phone, freely turning on a tablet. */
  release(): Promise<void>
  /** Whether the app does so here: a window on its side then shows a full-screen video, and the app lies behind it. */
  isHeldUpright: boolean
}
