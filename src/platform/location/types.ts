export interface Place {
  country?: string
  region?: string
  city?: string
  isoCountryCode?: string
}

/** Where the phone is, as far as it tells without asking the reader. */
export interface Location {
  getPermission(): Promise<'granted' | 'not_requested' | 'denied'>
  /** The last known place, empty when it has no name; null when there is no position of that age and precision. */
  getLastPlace(limits: { maxAgeMs: number; accuracyMetres: number }): Promise<Place | null>
}
