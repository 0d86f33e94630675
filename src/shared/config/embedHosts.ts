/** Domains of the services whose players and posts stand in articles. */
export const EMBED_DOMAINS = {
  youtube: ['youtube.com', 'youtu.be', 'youtube-nocookie.com'],
  spotify: ['spotify.com'],
  acast: ['acast.com'],
  facebook: ['facebook.com', 'fb.com', 'fb.watch'],
  x: ['x.com', 'twitter.com', 't.co'],
  instagram: ['instagram.com'],
} as const

export type EmbedService = keyof typeof EMBED_DOMAINS

/** The host of an address, also of one without a scheme, read as a browser does: "\\" counts as "/". */
const hostOf = (address: string) =>
  /^(?:[a-z][a-z\d+.-]*:(?!\d))?(?:[\\/]{2})?(?:[^\\/?#]*@)?([^\\/?#:]*)/i.exec(address.trim())?.[1]?.toLowerCase() ??
  ''

/** Whether an address lies on one of a service's domains. Other hosts may hold the same letters. */
export function isHostOf(service: EmbedService, address: string) {
  const host = hostOf(address)
  return EMBED_DOMAINS[service].some((domain) => host === domain || host.endsWith(`.${domain}`))
}
