import { AUDIO_CONFIG } from '@/shared/config/audio'
import { audioError, audioLog } from '@/shared/lib/audioLog'
import { errorText } from '@/shared/utils/errorText'
import { fetchWithTimeout } from '@/shared/utils/fetchWithTimeout'
import { parseAudioResponse } from '@/shared/utils/parsers/parseAudio'
import { readRecord, readText } from '@/shared/utils/read'
import { AUDIO_BASE_URL, buildAudioByIdUrl, buildAudioListUrl, buildAudioSectionUrl } from './audioApiRoutes'
import { ApiError, readReply } from './client'

async function fetchAudioApi(url: string) {
  audioLog('[notaAudioService] 🌐 REQUEST URL:', url)
  try {
    if (!AUDIO_BASE_URL) throw new ApiError('API_BASE_AUDIO is not configured')
    const response = await fetchWithTimeout(url, {
      timeout: AUDIO_CONFIG.REQUEST_TIMEOUT_MS,
      maxContentLengthBytes: 1_000_000,
    })
    if (response.ok) return await readReply(response)
    const body = await response.text().catch(() => '')
    throw new ApiError(`HTTP ${response.status} ${response.statusText} — body: ${body}`, response.status)
  } catch (error) {
    audioError('[notaAudioService]', url, errorText(error))
    throw error
  }
}

/** What there is to hear of a section, such as "/deportes". */
export const fetchAudiosBySection = async (
  sectionPath: string,
  offset = 0,
  limit: number = AUDIO_CONFIG.DEFAULT_LIMIT,
) => parseAudioResponse(await fetchAudioApi(buildAudioSectionUrl(sectionPath, { offset, limit })))

export const fetchAudioById = async (notaId: string) =>
  parseAudioResponse(await fetchAudioApi(buildAudioByIdUrl(notaId))).tracks[0] ?? null

/** The latest of the whole newspaper, page by page. */
export const fetchAllAudios = async (offset = 0, limit: number = AUDIO_CONFIG.DEFAULT_LIMIT) =>
  parseAudioResponse(await fetchAudioApi(buildAudioListUrl({ offset, limit })))

/** For the front page, which chooses its own among them. */
export async function fetchHomeAudios() {
  const reply = await fetchAudioApi(buildAudioListUrl({ limit: 25 }))
  const { status, message } = readRecord(reply)
  if (status) throw new ApiError(readText(message) || 'API returned error status')
  return parseAudioResponse(reply, true)
}
