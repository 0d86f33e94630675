import type { PodcastShow } from '@/domain/entities/podcast'
import { PODCAST_CONFIG } from '@/shared/config/podcastConfig'
import { fetchWithTimeout } from '@/shared/utils/fetchWithTimeout'
import { parsePodcast, parsePodcastEpisodes } from '@/shared/utils/parsers/parsePodcast'
import { readRecord } from '@/shared/utils/read'
import { ApiError, INVALID_REPLY, readReply } from './client'

const { API_URL, HEADERS } = PODCAST_CONFIG
const EPISODES_PER_SHOW = 10

async function request(url: string, timeout?: number) {
  const response = await fetchWithTimeout(url, { headers: HEADERS, timeout })
  if (!response.ok) throw new ApiError(`API error ${response.status}: ${response.statusText}`, response.status)
  return readReply(response)
}

export const fetchPodcastShows = async () => parsePodcast(await request(API_URL))

/** The first ones, in the host's order. What is no list is a failure: a show may well have none. */
export async function fetchShowEpisodes({ _id, titulo, imagen }: PodcastShow) {
  const reply = await request(`${API_URL}/${encodeURIComponent(_id)}/episodes`, 15_000)
  const list = Array.isArray(reply) ? reply : readRecord(reply).episodes
  if (!Array.isArray(list)) throw new ApiError(INVALID_REPLY)
  return parsePodcastEpisodes(list.slice(0, EPISODES_PER_SHOW), titulo, imagen).episodes
}
