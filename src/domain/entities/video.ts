/** A video as the device keeps it. */
export interface VideoItem {
  /** Tells it from the others; the same as its id at the video site. */
  id: string
  youtubeId?: string
  title: string
  /** Its page at the video site. */
  url: string
  thumbnailUrl: string
  duration: string
  author: string
  publishedAt: string
  description: string
  category: string
  viewCount?: number
  likeCount?: number
}

export interface VideoPage {
  videos: VideoItem[]
  /** Asks for the page after this one; null on the last. */
  nextPageToken: string | null
}

/** A video as cards show it. */
export interface VideoEntry extends Pick<
  VideoItem,
  'id' | 'youtubeId' | 'title' | 'author' | 'duration' | 'description' | 'category'
> {
  thumbnail: string
  thumbUrl: string
  published: Date
  link: string
  viewCount?: string
}
