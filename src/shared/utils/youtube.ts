import { isHostOf } from '@/shared/config/embedHosts'
import { WEBSITE_ORIGIN } from '@/shared/config/settings'

const EMBED_ORIGIN = 'https://www.youtube-nocookie.com'

/** Lists and live channels stand where a video's id would, in words of an id's length. */
const NO_VIDEO = /^(?:videoseries|live_stream)$/

const findId = (text = '') => {
  const id = /[\w-]{11}/.exec(text)?.[0]
  return id && !NO_VIDEO.test(id) ? id : null
}

/** The id of the video that an address, "yt:video:" and an id, or a bare id stands for. */
export function extractYouTubeId(text?: string | null) {
  const given = text?.trim() ?? ''
  if (given.startsWith('yt:video:')) return findId(given.split(':').at(-1))

  const address = /^[a-z]+:/i.test(given) ? given : `https://${given.replace(/^\/\//, '')}`
  if (!isHostOf('youtube', address) || !URL.canParse(address)) return findId(given)
  const { hostname, pathname, searchParams } = new URL(address)
  const [first, second] = pathname.split('/').filter(Boolean)
  if (hostname.endsWith('youtu.be')) return findId(first)
  const video = searchParams.get('v')
  if (video !== null) return findId(video)
  return first && ['embed', 'v', 'live', 'shorts', 'watch'].includes(first) ? findId(second) : null
}

/** The player that sets no cookies before it plays. */
export function buildYouTubeEmbedUrl(id: string, { autoplay = false } = {}) {
  const query = new URLSearchParams({
    enablejsapi: '1',
    playsinline: '1',
    rel: '0',
    modestbranding: '1',
    origin: WEBSITE_ORIGIN,
    ...(autoplay && { autoplay: '1' }),
  })
  return `${EMBED_ORIGIN}/embed/${id}?${query.toString()}`
}

/** The video's page at the video site. */
export const buildYouTubeWatchUrl = (id: string) => `https://www.youtube.com/watch?v=${id}`
