/** What a screen asks of the sticky banner while it is shown. */
export interface AdSlotConfig {
  screen: string
  seccion?: string
  enabled?: boolean
  controlledPosition?: 'top' | 'bottom'
}
