import type { NotaSummary } from './nota'

/** A note with the name of the list it was taken from. */
export interface VizozodNote extends NotaSummary {
  collectionName: string
}

export interface VizozodAdItem {
  id: string
  type: 'ad'
  /** Which of the feed's two ad units it shows. */
  position: 1 | 2
}

export type VizozodItem = VizozodNote | VizozodAdItem
