import type { VideoPage } from '@/domain/entities/video'
import { parseVideoPage } from '@/shared/utils/parsers/parseVideos'
import { ApiError, createClient, INVALID_REPLY } from './client'

const app = createClient({ base: 'API_RIVAVIDADUV_IVE_BASE', timeout: 10_000 })

/** The latest videos, or those that follow a page. */
export async function fetchVideos(pageToken?: string): Promise<VideoPage> {
  const page = parseVideoPage(await app.read('/videos', { query: { pageToken } }))
  if (!page) throw new ApiError(INVALID_REPLY)
  return page
}
