import type { AudioSuggestedContext } from '@/domain/entities/audio'
import { readRecord, readText, recordReader } from '@/shared/utils/read'
import { HOME_QUEUE } from './queuePaths'

const readOptional = (value: unknown) => readText(value) || undefined

export function routeToSuggestedContext(routeName: string, params?: object): AudioSuggestedContext {
  const { id, urlPath, section } = readRecord(params)
  switch (routeName) {
    case 'NotaA':
      return { type: 'nota', trackId: readOptional(urlPath), routeName }
    case 'NoteOpinionScreen':
      return { type: 'nota', trackId: readOptional(id ?? urlPath), routeName }
    case 'Home':
      return { type: 'section', sectionPath: HOME_QUEUE, routeName }
    case 'Seccion':
      return { type: 'section', sectionPath: readOptional(section), routeName }
    case 'Kestramo':
      return { type: 'section', sectionPath: '/kestramo', routeName }
    case 'PodcastScreen':
    case 'PodcastShowPerfil':
      return { type: 'podcast', routeName }
    default:
      return { type: 'last_known', routeName }
  }
}

const TYPES = ['nota', 'section', 'podcast', 'last_known'] as const

/** For `keepOnDevice`. */
export const readSuggestedContext = recordReader<AudioSuggestedContext>({
  type: (value) => TYPES.find((type) => type === value) ?? null,
  trackId: readOptional,
  sectionPath: readOptional,
  routeName: (value) => readText(value) || null,
})
