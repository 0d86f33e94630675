export interface Video {
  /** The video site's id. */
  id: string
  title: string
  thumbnail: string
  /** ISO text. */
  published: string
}

export interface VideoPage {
  videos: Video[]
  /** Asks for the page after this one; null on the last. */
  nextPageToken: string | null
}
