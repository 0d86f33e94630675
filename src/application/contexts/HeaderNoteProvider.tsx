import { useIsFocused } from '@react-navigation/native'
import { createContext, useContext, useLayoutEffect, useState, type PropsWithChildren } from 'react'

/** What the bar above an article does and how it looks; the screen being shown decides. */
export interface HeaderNoteConfig {
  onBack: () => void
  onTextSizeToggle?: () => void
  onShare?: () => void
  variant?: 'default' | 'Kestramo' | 'OpinionPlus'
  section?: string
  contentRestriction?: string
}

type Update = HeaderNoteConfig | null | ((current: HeaderNoteConfig | null) => HeaderNoteConfig | null)

const HeaderNoteContext = createContext<{
  headerNoteConfig: HeaderNoteConfig | null
  setHeaderNoteConfig: (update: Update) => void
}>({ headerNoteConfig: null, setHeaderNoteConfig: () => {} })

export function HeaderNoteProvider({ children }: PropsWithChildren) {
  const [headerNoteConfig, setHeaderNoteConfig] = useState<HeaderNoteConfig | null>(null)
  return <HeaderNoteContext value={{ headerNoteConfig, setHeaderNoteConfig }}>{children}</HeaderNoteContext>
}

export const useHeaderNoteContext = () => useContext(HeaderNoteContext)

/** Gives the calling screen its header note while it is the one shown. */
export function useHeaderNoteConfig(config: HeaderNoteConfig) {
  const { setHeaderNoteConfig } = useHeaderNoteContext()
  const isFocused = useIsFocused()
  const { onBack, onTextSizeToggle, onShare, variant, section, contentRestriction } = config

  // Before the screen is painted, or its content would jump down a moment later.
  useLayoutEffect(() => {
    if (!isFocused) return
    const own = { onBack, onTextSizeToggle, onShare, variant, section, contentRestriction }
    setHeaderNoteConfig(own)
    // The next screen may have registered already: what it set is not ours to clear.
    return () => setHeaderNoteConfig((current) => (current === own ? null : current))
  }, [isFocused, onBack, onTextSizeToggle, onShare, variant, section, contentRestriction, setHeaderNoteConfig])
}
