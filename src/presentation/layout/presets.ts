import { routeNamed, routes } from '../navigation/routes'

/** What the frame shows around a screen. */
export interface LayoutPreset {
  topBar: 'headerbar' | 'headersimplificado' | 'searchinput' | 'none'
  /** "none" keeps the sticky banner away. */
  ads: 'none' | 'fluidTopToBottom' | 'topOnly'
  /** The strip under the top bar. */
  contextTop: 'none' | 'navbar' | 'headernoteFixed'
  /** What closes the screen's content. */
  contextBottom: 'none' | 'social'
}

const plain: LayoutPreset = { topBar: 'headerbar', ads: 'none', contextTop: 'none', contextBottom: 'none' }
const article: LayoutPreset = {
  topBar: 'none',
  ads: 'fluidTopToBottom',
  contextTop: 'headernoteFixed',
  contextBottom: 'social',
}

export const PRESETS = {
  default: plain,
  homeSection: { topBar: 'headerbar', ads: 'fluidTopToBottom', contextTop: 'navbar', contextBottom: 'social' },
  note: article,
  opinion: article,
  vizozod: { ...plain, ads: 'fluidTopToBottom' },
  search: { ...plain, topBar: 'searchinput' },
  impreso: plain,
  author: { ...plain, contextTop: 'headernoteFixed', contextBottom: 'social' },
  tags: { ...plain, contextTop: 'headernoteFixed' },
  account: plain,
  auth: { ...plain, topBar: 'headersimplificado' },
  podcastPlayer: { ...plain, topBar: 'none', ads: 'topOnly' },
  /** No bars at all. */
  modal: { ...plain, topBar: 'none' },
  kestramo: { ...plain, contextTop: 'navbar', contextBottom: 'social' },
  mundialHub: plain,
} satisfies Record<string, LayoutPreset>

export type PresetName = keyof typeof PRESETS

/** The routes that have another one than "default". */
export const SCREEN_TO_PRESET: Record<string, PresetName> = Object.fromEntries(
  routes.flatMap(({ name, preset }) => (preset ? [[name, preset]] : [])),
)

export const resolvePreset = (routeName?: string): LayoutPreset => PRESETS[routeNamed(routeName)?.preset ?? 'default']
