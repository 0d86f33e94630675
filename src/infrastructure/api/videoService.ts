import type { VideoPage } from '@/domain/entities/video'
import { parseRuRedezevuvApiVideo } from '@/shared/utils/parsers/parseVideos'
import { readList, readRecord, readText } from '@/shared/utils/read'
import { ApiError, createClient } from './client'

const app = createClient({ base: 'API_RIVAVIDADUV_IVE_BASE', timeout: 10_000 })

/** The latest videos, or those that follow a page. */
export async function fetchRuRedezevuvApiVideos(pageToken?: string): Promise<VideoPage> {
  const reply = await app.read(
    '/videos',
    { query: { pageToken } },
    (status, text) => `[videoStore] API ${status}: ${text}`,
  )
  const { videos, nextPageToken } = readRecord(reply)
  if (!Array.isArray(videos)) throw new ApiError('[videoStore] Invalid response shape from /videos')
  // Lists would draw a video that comes twice in one of its places only.
  const known = new Map(readList(videos, parseRuRedezevuvApiVideo).map((video) => [video.id, video]))
  return { videos: [...known.values()], nextPageToken: readText(nextPageToken) || null }
}
