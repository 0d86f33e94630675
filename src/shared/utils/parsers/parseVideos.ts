import type { Video, VideoPage } from '@/domain/entities/video'
import { parseFecha } from '../parseFecha'
import { isRecord, readList, readRecord, readText } from '../read'

/** Null when the reply holds no list. Without its id at the video site a video cannot be played. */
export function parseVideoPage(reply: unknown): VideoPage | null {
  if (!isRecord(reply) || !Array.isArray(reply.videos)) return null
  const videos = readList(reply.videos, (entry): Video | null => {
    const { youtubeId, title, thumbnail, publishedAt } = readRecord(entry)
    const id = readText(youtubeId)
    if (!/^[\w-]+$/.test(id)) return null
    // One without a date is taken for news.
    const date = readText(publishedAt)
    const published = parseFecha(date).timestamp ? date : new Date().toISOString()
    return { id, title: readText(title), thumbnail: readText(thumbnail), published }
  })
  return { videos, nextPageToken: readText(reply.nextPageToken) || null }
}
