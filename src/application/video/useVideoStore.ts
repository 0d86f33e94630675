import { create } from 'zustand'
import type { Video, VideoPage } from '@/domain/entities/video'
import { fetchVideos } from '@/infrastructure/api/videoService'
import { errorText } from '@/shared/utils/errorText'
import { readList, readNumber, readRecord, readText, recordReader } from '@/shared/utils/read'
import { keepOnDevice } from '../common/keepOnDevice'
import { createResource } from '../common/resource'

interface VideoState {
  /** Page one and those loaded after it; null until the service has answered once. */
  page: VideoPage | null
  loading: boolean
  /** Why the last load failed; the videos from before stay beside it. */
  error: string | null
  fetchedAt: number
  isFetchingMore: boolean
  fetchMoreError: string | null
}

/** The newspaper's videos, kept on the device between starts. */
export const useVideoStore = create<VideoState>(() => ({
  page: null,
  loading: false,
  error: null,
  fetchedAt: 0,
  isFetchingMore: false,
  fetchMoreError: null,
}))

const text = (value: unknown) => readText(value)
const readVideo = recordReader<Video>({
  id: (value) => readText(value) || null,
  title: text,
  thumbnail: text,
  published: text,
})

const restored = keepOnDevice(useVideoStore, 'video-store-v2', {
  page(stored) {
    const { videos, nextPageToken } = readRecord(stored)
    return Array.isArray(videos)
      ? { videos: readList(videos, readVideo), nextPageToken: readText(nextPageToken) || null }
      : null
  },
  fetchedAt: readNumber,
})

const resource = createResource<VideoPage>({
  fetch: () => fetchVideos(),
  freshMs: 30 * 60_000,
  held: () => ({ data: useVideoStore.getState().page, fetchedAt: useVideoStore.getState().fetchedAt }),
  publish: ({ data, ...news }) =>
    useVideoStore.setState({ ...news, ...(data && { page: data, fetchMoreError: null }) }),
  restored,
  // The newspaper does not take all of its videos down at once.
  isUsable: ({ videos }) => videos.length > 0 || !useVideoStore.getState().page?.videos.length,
})

/** Page one, when what is held is old. */
export const loadVideos = () => resource.load()
export const reloadVideos = () => resource.load(true)

/** The page after the last one. */
export async function fetchMoreVideos() {
  const { page, isFetchingMore } = useVideoStore.getState()
  if (!page?.nextPageToken || isFetchingMore) return
  useVideoStore.setState({ isFetchingMore: true, fetchMoreError: null })
  try {
    const more = await fetchVideos(page.nextPageToken)
    const { page: held } = useVideoStore.getState()
    // A refresh meanwhile has begun another list.
    if (held === page) useVideoStore.setState({ page: joined(page, more) })
  } catch (error) {
    useVideoStore.setState({ fetchMoreError: errorText(error) })
  }
  useVideoStore.setState({ isFetchingMore: false })
}

/** A video that came out meanwhile pushes one that is known onto the next page. */
function joined({ videos }: VideoPage, more: VideoPage): VideoPage {
  const known = new Set(videos.map(({ id }) => id))
  return { ...more, videos: [...videos, ...more.videos.filter(({ id }) => !known.has(id))] }
}
