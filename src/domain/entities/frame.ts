/** The colours in which a screen and the bars around it are drawn. */
export type LookName = 'default' | 'kestramo'

/** What the bar above an article does; a control without an action is not shown. */
export interface HeaderNoteConfig {
  onBack: () => void
  onTextSizeToggle?: () => void
  onShare?: () => void
  /** Another look than that of the place. Premium opinion pieces have a light bar over their dark page. */
  variant?: 'default' | 'Kestramo' | 'OpinionPlus'
  section?: string
  /** "restringido" gives the bar the premium look. */
  contentRestriction?: string
}
