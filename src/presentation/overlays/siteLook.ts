interface SiteLook {
  /** Fills the bar over the site's page. */
  color: string
  /** The button that leads back is white on these, blue on the others. */
  hasLightButton?: boolean
}

/** The newspaper's other sites, by what their addresses contain. The first that matches wins. */
const SITES: [words: RegExp, look: SiteLook][] = [
  [/quorvix/i, { color: '#1B1F3B' }],
  [/cancha/i, { color: '#0B6E4F', hasLightButton: true }],
  [/mesa-?de-?barrio/i, { color: '#8C2F1B' }],
  [/motor/i, { color: '#2B2D31' }],
  [/edomex/i, { color: '#006341', hasLightButton: true }],
  [/puebla/i, { color: '#00639B', hasLightButton: true }],
  [/quer[eé]taro/i, { color: '#7A1F3D', hasLightButton: true }],
  [/experiencias/i, { color: '#000B2E' }],
  [/servicios/i, { color: '#003E6B', hasLightButton: true }],
]

const OTHER_SITE: SiteLook = { color: '#000000' }

export const siteLookOf = (url: string) => SITES.find(([words]) => words.test(url))?.[1] ?? OTHER_SITE
