import { useEffect } from 'react'
import { create } from 'zustand'
import type { PodcastEpisode, PodcastShow } from '@/domain/entities/podcast'
import { fetchPodcasts } from '@/infrastructure/api/podcastService'
import { parseFecha } from '@/shared/utils/parseFecha'
import { readAt, readList, readNumber, readText, recordReader } from '@/shared/utils/read'
import { keepOnDevice } from '../common/keepOnDevice'
import { createResource } from '../common/resource'
import { useKeptFresh } from '../common/useKeptFresh'

interface PodcastState {
  /** Those with the latest news first; null until the host has answered once. */
  shows: PodcastShow[] | null
  loading: boolean
  /** Why the last load failed; what was held before stays beside it. */
  error: string | null
  fetchedAt: number
}

/** The newspaper's podcasts, kept on the device between starts. */
export const usePodcastStore = create<PodcastState>(() => ({ shows: null, loading: false, error: null, fetchedAt: 0 }))

const text = (value: unknown) => readText(value)
const textNeeded = (value: unknown) => readText(value) || null
const number = (value: unknown) => readNumber(value, 0)

const readEpisode = recordReader<PodcastEpisode>({
  _id: textNeeded,
  titulo: text,
  publishDate: (stored) => parseFecha(new Date(readNumber(readAt(stored, 'timestamp'), NaN))),
  imagen: text,
  audio: textNeeded,
  duracion: number,
  showTitle: text,
  descripcion: text,
  fechaPublicacion: text,
})
const readShow = recordReader<PodcastShow>({
  _id: textNeeded,
  titulo: text,
  descripcion: text,
  imagen: text,
  showId: text,
  spotifyUri: text,
  link: text,
  episodios: number,
  genero: text,
  lastEditedDate: text,
  recientes: (stored) => readList(stored, readEpisode),
})

const restored = keepOnDevice(usePodcastStore, 'shows-store', {
  shows: (stored) => (Array.isArray(stored) ? readList(stored, readShow) : null),
  fetchedAt: number,
})

const HOUR = 3_600_000

/** New episodes come out before eight in the morning, the reader's time. */
function lastEight(now: number) {
  const today = new Date(now).setHours(8, 0, 0, 0)
  return today <= now ? today : new Date(now).setHours(8 - 24, 0, 0, 0)
}

const isDue = ({ shows, fetchedAt }: PodcastState, now = Date.now()) =>
  !shows || fetchedAt < lastEight(now) || fetchedAt < now - 6 * HOUR || fetchedAt > now

const timeOf = ({ lastEditedDate }: PodcastShow) => Date.parse(lastEditedDate) || 0

const resource = createResource<PodcastShow[]>({
  fetch: async () =>
    (await fetchPodcasts(usePodcastStore.getState().shows ?? [])).sort((a, b) => timeOf(b) - timeOf(a)),
  // When they are due is not a matter of their age alone.
  freshMs: 0,
  held: () => ({ data: usePodcastStore.getState().shows, fetchedAt: 0 }),
  publish: ({ data, ...news }) => usePodcastStore.setState({ ...news, ...(data && { shows: data }) }),
})

export const reloadPodcasts = () => resource.load()

export async function loadPodcasts() {
  await restored
  if (isDue(usePodcastStore.getState())) await reloadPodcasts()
}

/** The podcasts for a screen, which is there to see the next morning's as well. */
export function usePodcasts() {
  const podcasts = usePodcastStore()
  const { fetchedAt } = podcasts
  useKeptFresh(loadPodcasts)
  useEffect(() => {
    const nextEight = new Date(lastEight(Date.now())).setHours(8 + 24, 0, 0, 0)
    const timer = setTimeout(() => void loadPodcasts(), nextEight - Date.now())
    return () => clearTimeout(timer)
  }, [fetchedAt])
  return podcasts
}
