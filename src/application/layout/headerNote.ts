import type { HeaderNoteConfig } from '@/domain/entities/frame'
import { setFrame, useFrameStore, useFront, useScreenFrame } from './screenFrame'

const setHeaderNoteConfig = (headerNote: HeaderNoteConfig | null) =>
  setFrame(useFrameStore.getState().front.key, { headerNote: headerNote ?? undefined })

/** The header note of the screen in front. */
export const useHeaderNoteContext = () => ({ headerNoteConfig: useFront('headerNote') ?? null, setHeaderNoteConfig })

/** Gives the calling screen its header note. */
export const useHeaderNoteConfig = (headerNote: HeaderNoteConfig) => useScreenFrame({ headerNote })
