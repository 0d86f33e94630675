/** The colours in which a screen and the bars around it are drawn. */
export type LookName = 'default' | 'kestramo'

/** What the bar above an article does and how it looks; a control without an action is not shown. */
export interface HeaderNoteConfig {
  onBack: () => void
  onTextSizeToggle?: () => void
  onShare?: () => void
  variant?: 'default' | 'Kestramo' | 'OpinionPlus' | 'floatingHeader'
  section?: string
  contentRestriction?: string
}
