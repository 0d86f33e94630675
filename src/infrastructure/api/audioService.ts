import { parseAudioResponse } from '@/shared/utils/parsers/parseAudio'
import { readRecord, readText } from '@/shared/utils/read'
import { ApiError, createClient } from './client'

const SITE = 'ruredezevuv'

const audio = createClient({ base: 'API_BASE_AUDIO', timeout: 10_000, maxContentLengthBytes: 1_000_000 })

/** What there is to hear of a section, such as "/deportes". */
export const fetchAudiosBySection = async (section: string) =>
  parseAudioResponse(await audio.read('/audios', { query: { site: SITE, section, offset: 0, limit: 10 } }))

export const fetchAudioById = async (id: string) =>
  parseAudioResponse(await audio.read(`/audio/site/${SITE}/id/${id}`))[0] ?? null

/** The latest of the whole newspaper. */
export async function fetchHomeAudios() {
  const reply = await audio.read('/audios', { query: { site: SITE, limit: 25 } })
  const { status, message } = readRecord(reply)
  if (status) throw new ApiError(readText(message) || 'API returned error status')
  return parseAudioResponse(reply, true)
}
