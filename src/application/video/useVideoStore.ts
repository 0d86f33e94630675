import { create } from 'zustand'
import type { VideoItem, VideoPage } from '@/domain/entities/video'
import { fetchRuRedezevuvApiVideos } from '@/infrastructure/api/videoService'
import { log } from '@/shared/lib/log'
import { errorText } from '@/shared/utils/errorText'
import { sanitizePersistedVideo } from '@/shared/utils/parsers/parseVideos'
import { readList, readNumber } from '@/shared/utils/read'
import { keepOnDevice } from '../common/keepOnDevice'
import { createResource, type Resource } from '../common/resource'

interface VideoState {
  /** Page one and those loaded after it. */
  videos: VideoItem[]
  /** Page one is on its way, and there is nothing to show yet. */
  isLoading: boolean
  /** Page one is on its way while there are videos. */
  isRefreshing: boolean
  isFetchingMore: boolean
  nextPageToken: string | null
  hasMore: boolean
  /** Why the last load failed; the videos from before stay beside it. */
  error: string | null
  /** When page one last came; null until the service has answered once. */
  lastFetch: number | null
  /** Whether it is known what follows the list. The device does not keep that: a token does not live long. */
  _tokensFetched: boolean
  _isSilentRefreshing: boolean
  fetchMoreError: string | null
  /** Page one, when what is held is old; with `force` in any case. */
  fetchVideos: (force?: boolean) => Promise<void>
  refreshVideos: () => Promise<void>
  /** The page after the last one. */
  fetchMoreVideos: () => Promise<void>
  clearVideos: () => void
  clearFetchMoreError: () => void
}

/** The newspaper's videos, kept on the device between starts. */
export const useVideoStore = create<VideoState>((set, get) => ({
  videos: [],
  isLoading: false,
  isRefreshing: false,
  isFetchingMore: false,
  nextPageToken: null,
  hasMore: false,
  error: null,
  lastFetch: null,
  _tokensFetched: false,
  _isSilentRefreshing: false,
  fetchMoreError: null,

  async fetchVideos(force = false) {
    await restored
    if (force || !pageOne.isFresh()) return pageOne.load(force)
    if (!get()._tokensFetched) return findNextPage()
  },

  refreshVideos: () => get().fetchVideos(true),

  async fetchMoreVideos() {
    const { videos, nextPageToken, isFetchingMore } = get()
    if (!nextPageToken || isFetchingMore) return
    set({ isFetchingMore: true, fetchMoreError: null })
    try {
      const more = await fetchRuRedezevuvApiVideos(nextPageToken)
      // A refresh meanwhile has begun another list.
      if (get().videos === videos) set({ videos: joined(videos, more.videos), ...whatFollows(more) })
    } catch (error) {
      log.warn('[videoStore] fetchMoreVideos failed:', errorText(error))
      set({ fetchMoreError: errorText(error) })
    }
    set({ isFetchingMore: false })
  },

  clearVideos() {
    pageOne.cancel()
    set(useVideoStore.getInitialState())
  },

  clearFetchMoreError: () => set({ fetchMoreError: null }),
}))

const restored = keepOnDevice(useVideoStore, 'video-store-v2', {
  videos: (stored) => readList(stored, sanitizePersistedVideo),
  lastFetch: (stored) => readNumber(stored),
})

const pageOne: Resource = createResource<VideoPage>({
  name: 'videos',
  fetch: () => fetchRuRedezevuvApiVideos(),
  freshMs: 30 * 60_000,
  held() {
    const { videos, nextPageToken, lastFetch } = useVideoStore.getState()
    return { data: videos.length ? { videos, nextPageToken } : null, fetchedAt: lastFetch ?? 0 }
  },
  publish({ data, fetchedAt, loading = false, ...news }) {
    const hasVideos = useVideoStore.getState().videos.length > 0
    useVideoStore.setState({
      ...news,
      isLoading: loading && !hasVideos,
      isRefreshing: loading && hasVideos,
      ...(data && { videos: data.videos, lastFetch: fetchedAt, fetchMoreError: null, ...whatFollows(data) }),
    })
  },
  // The newspaper does not take all of its videos down at once.
  isUsable: ({ videos }) => videos.length > 0 || !useVideoStore.getState().videos.length,
})

const whatFollows = ({ nextPageToken }: VideoPage) => ({
  nextPageToken,
  hasMore: nextPageToken !== null,
  _tokensFetched: true,
})

/** After a restart: the list on screen stays as it is. */
async function findNextPage() {
  const { _isSilentRefreshing, videos } = useVideoStore.getState()
  if (_isSilentRefreshing) return
  useVideoStore.setState({ _isSilentRefreshing: true })
  const page = await fetchRuRedezevuvApiVideos().catch(() => null)
  const isSameList = useVideoStore.getState().videos === videos
  useVideoStore.setState({ _isSilentRefreshing: false, ...(page && isSameList && whatFollows(page)) })
}

/** A video that came out meanwhile pushes one that is known onto the next page. */
function joined(videos: VideoItem[], more: VideoItem[]) {
  const known = new Set(videos.map(({ id }) => id))
  return [...videos, ...more.filter(({ id }) => !known.has(id))]
}
