import { AUDIO_CONFIG } from '@/shared/config/audio'
import { setting } from '@/shared/config/settings'

export const AUDIO_ROUTES = { audios: { list: '/audios' }, audio: { byId: '/audio/site' } } as const

export const AUDIO_BASE_URL = setting('API_BASE_AUDIO').replace(/\/$/, '')

interface PageOptions {
  offset?: number
  limit?: number
}

const listUrl = (filter: Record<string, string>, page: PageOptions) => {
  const query = new URLSearchParams({ site: AUDIO_CONFIG.SITE, ...filter })
  for (const name of ['offset', 'limit'] as const) if (page[name] !== undefined) query.set(name, String(page[name]))
  return `${AUDIO_BASE_URL}${AUDIO_ROUTES.audios.list}?${query}`
}

export const buildAudioListUrl = (page: PageOptions = {}) => listUrl({}, page)

/** Of a section such as "/deportes", with or without its first slash. */
export const buildAudioSectionUrl = (sectionPath: string, page: PageOptions = {}) =>
  listUrl({ section: sectionPath.startsWith('/') ? sectionPath : `/${sectionPath}` }, page)

export const buildAudioByIdUrl = (notaId: string) =>
  `${AUDIO_BASE_URL}${AUDIO_ROUTES.audio.byId}/${AUDIO_CONFIG.SITE}/id/${notaId}`
