/** The colours in which a screen and the bars around it are drawn. */
export type LookName = 'default' | 'kestramo'

/** What the bar above an article does; a control without an action is not shown. */
export interface HeaderNoteConfig {
  onBack: () => void
  onTextSizeToggle?: () => void
  onShare?: () => void
  /** Premium opinion pieces have a light bar over their dark page. */
  variant?: 'OpinionPlus'
}
