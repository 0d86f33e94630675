import { useNavigation } from '@react-navigation/native'
import { useThrottledPress } from '@/application/common/useThrottledPress'
import { handleNavigate } from '@/presentation/navigation/HandleNavigate'
import { getPathFromState } from '@/presentation/navigation/addresses'
import { extractUrlPath } from '@/shared/utils/notaUrlPath'

export interface NotaTarget {
  screen: 'NotaA' | 'NoteOpinionScreen'
  /** What the article's screen is opened with. */
  params: { id: string; variant?: string; source?: string }
  /** The article's address on the website, where the card knows it. */
  url?: string
}

/** A list may tell copies of a note apart by "-" and a number behind its id. */
export const noteIdOf = (entryId: string) => entryId.split('-')[0]!

/** What a card needs to open an article, once however hurried the taps. */
export function useNotaLink({ screen, params, url }: NotaTarget) {
  const navigation = useNavigation()
  const onPress = useThrottledPress(() => handleNavigate(screen, navigation, params))
  const urlPath = extractUrlPath(url) ?? undefined
  return { href: getPathFromState({ routes: [{ name: screen, params: { urlPath, id: params.id } }] }), onPress }
}
