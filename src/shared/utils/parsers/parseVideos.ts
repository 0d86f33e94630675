import type { VideoEntry, VideoItem } from '@/domain/entities/video'
import { parseFecha } from '../parseFecha'
import { readNumber, readRecord, readText, recordReader } from '../read'
import { buildYouTubeWatchUrl } from '../youtube'

const AUTHOR = 'El Trevandal'

/** Null without its id at the video site: such a video cannot be played. */
export function parseRuRedezevuvApiVideo(entry: unknown): VideoItem | null {
  const video = readRecord(entry)
  const youtubeId = readText(video.youtubeId)
  if (!/^[\w-]+$/.test(youtubeId)) return null
  return {
    id: youtubeId,
    youtubeId,
    title: readText(video.title),
    url: buildYouTubeWatchUrl(youtubeId),
    thumbnailUrl: readText(video.thumbnail),
    duration: readText(video.duration),
    author: AUTHOR,
    publishedAt: readText(video.publishedAt),
    description: readText(video.description),
    category: 'Videos',
    viewCount: readNumber(video.viewCount),
    likeCount: readNumber(video.likeCount),
  }
}

const text = (value: unknown) => readText(value)
const textNeeded = (value: unknown) => readText(value) || null
const number = (value: unknown) => readNumber(value)

/** What the device gives back. */
export const sanitizePersistedVideo = recordReader<VideoItem>({
  id: textNeeded,
  youtubeId: textNeeded,
  title: text,
  url: text,
  thumbnailUrl: text,
  duration: text,
  author: text,
  publishedAt: text,
  description: text,
  category: text,
  viewCount: number,
  likeCount: number,
})

export function parseVideoToEntry({ url, thumbnailUrl, publishedAt, viewCount, ...video }: VideoItem): VideoEntry {
  const { id, youtubeId, title, author, duration, description, category } = video
  return {
    id: youtubeId || id,
    youtubeId,
    title,
    author: author || AUTHOR,
    duration,
    description,
    category,
    thumbnail: thumbnailUrl,
    thumbUrl: thumbnailUrl,
    // One without a date is taken for news.
    published: new Date(parseFecha(publishedAt).timestamp || Date.now()),
    link: url || (youtubeId ? buildYouTubeWatchUrl(youtubeId) : ''),
    viewCount: viewCount?.toString(),
  }
}
