import { decodeText } from '@/shared/utils/decodeText'
import { foldText } from '@/shared/utils/foldText'

interface SiteLook {
  /** Fills the bar over the site's page. */
  color: string
  /** The button that leads back is white on these, blue on the others. */
  hasLightButton?: boolean
}

/** The newspaper's other sites, by what their addresses contain. The first that matches wins. */
const SITES: [words: RegExp, look: SiteLook][] = [
  [/cancha/, { color: '#0B6E4F', hasLightButton: true }],
  [/mesadebarrio/, { color: '#8C2F1B' }],
  [/motor/, { color: '#2B2D31' }],
  [/butaca/, { color: '#A61E4D' }],
  [/letrachica/, { color: '#8A4B1F' }],
  [/patio/, { color: '#2E7D32' }],
  [/cielo/, { color: '#003E6B' }],
  [/edomex/, { color: '#006341', hasLightButton: true }],
  [/hidalgo/, { color: '#8C1D40', hasLightButton: true }],
  [/oaxaca/, { color: '#B0431E', hasLightButton: true }],
  [/puebla/, { color: '#00639B', hasLightButton: true }],
  [/queretaro/, { color: '#7A1F3D', hasLightButton: true }],
  [/sanluis|slp/, { color: '#1D5C63', hasLightButton: true }],
  [/club/, { color: '#1B1F3B', hasLightButton: true }],
  [/experiencias/, { color: '#000B2E' }],
  [/servicios/, { color: '#003E6B', hasLightButton: true }],
]

const OTHER_SITE: SiteLook = { color: '#000000' }

/** "/sitios/Mesa-de-Barrio" and "mesadebarrio.mx" are the same site. */
const wordsOf = (address: string) => foldText(decodeText(address)).replace(/[\s-]/g, '')

export const siteLookOf = (url: string) => SITES.find(([words]) => words.test(wordsOf(url)))?.[1] ?? OTHER_SITE
