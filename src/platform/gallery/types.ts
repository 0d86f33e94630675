import type { RefObject } from 'react'
import type { View } from 'react-native'

export interface Gallery {
  /** A picture of a view, as the address of a PNG file. The view must be one of its own, not merged into its parent. */
  capture(view: RefObject<View | null>): Promise<string>
  /** Asks for the right to add pictures, where there is something to ask. */
  requestAccess(): Promise<boolean>
  /** Adds a picture file to the reader's own; gives its id there. */
  add(uri: string): Promise<string>
}
