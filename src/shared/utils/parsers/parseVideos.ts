import type { Video, VideoPage } from '@/domain/entities/video'
import { isRecord, readList, readRecord, readText } from '../read'

/** Null when the reply holds no list. Without its id at the video site a video cannot be played. */
export function parseVideoPage(reply: unknown): VideoPage | null {
  if (!isRecord(reply) || !Array.isArray(reply.videos)) return null
  const videos = readList(reply.videos, (entry): Video | null => {
    const { youtubeId, title, thumbnail, publishedAt } = readRecord(entry)
    const id = readText(youtubeId)
    if (!/^[\w-]+$/.test(id)) return null
    return { id, title: readText(title), thumbnail: readText(thumbnail), published: readText(publishedAt) }
  })
  return { videos, nextPageToken: readText(reply.nextPageToken) || null }
}
