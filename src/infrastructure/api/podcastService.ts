import type { PodcastShow } from '@/domain/entities/podcast'
import { setting } from '@/shared/config/settings'
import { log } from '@/shared/lib/log'
import { parsePodcast, parsePodcastEpisodes } from '@/shared/utils/parsers/parsePodcast'
import { ApiError, createClient, INVALID_REPLY } from './client'

const RECENT = 10

const podcast = createClient({
  base: 'API_BASE_PODCAST',
  headers: () => ({ 'Content-Type': 'application/json', 'x-api-key': setting('ACAST_API_KEY') }),
})

/** The shows with their latest episodes. A show whose episodes do not come keeps those of `held`. */
export async function fetchPodcasts(held: PodcastShow[]): Promise<PodcastShow[]> {
  const shows = parsePodcast(await podcast.read(''))
  if (!shows?.length) throw new ApiError('No hay shows disponibles para obtener episodios')

  const answers = await Promise.allSettled(
    shows.map(async (show) => {
      const reply = await podcast.read(`/${encodeURIComponent(show._id)}/episodes`, { timeout: 15_000 })
      const episodes = parsePodcastEpisodes(reply, show)
      if (!episodes) throw new ApiError(INVALID_REPLY)
      return episodes.slice(0, RECENT)
    }),
  )
  if (answers.every(({ status }) => status === 'rejected')) throw new ApiError('No se pudieron obtener los episodios')

  return shows.map((show, i) => {
    const answer = answers[i]!
    if (answer.status === 'fulfilled') return { ...show, recientes: answer.value }
    log.warn('[podcastService] Error fetching episodes', show._id, answer.reason)
    return { ...show, recientes: held.find(({ _id }) => _id === show._id)?.recientes ?? [] }
  })
}
