import type { RouteName } from '@/domain/entities/routes'
import { featureFlags } from '@/shared/config/featureFlags'
import { isSectionPath } from '@/shared/config/sections'
import { decodeSearchText, decodeText } from '@/shared/utils/decodeText'
import type { Params, Query, RouteRow } from './RouteRow'
import { routes } from './routes'

interface Pattern {
  row: RouteRow
  parts: string[]
  read?: (values: Query) => Params | undefined
}

/** Fixed words win over ":name", whichever family of screens they belong to. */
const PATTERNS: Pattern[] = routes
  .flatMap((row) =>
    (row.links ?? []).map((link) => {
      const { path, read } = typeof link === 'string' ? { path: link } : link
      return { row, parts: path.split('/'), read }
    }),
  )
  .sort((a, b) => countNames(a) - countNames(b))

function countNames({ parts }: Pattern) {
  return parts.filter((part) => part.startsWith(':')).length
}

function readQuery(text = ''): Query {
  const pairs = text.split('&').map((piece) => piece.split('=').map(decodeText))
  return Object.fromEntries(pairs.filter(([key]) => key).map(([key, value = '']) => [key, value]))
}

/** The place that a link opens: sections, opinion and searches first, then the app's own paths, then an article. */
export function getStateFromPath(link: string) {
  const [pathWithHash = '', queryText] = link.split('?')
  const segments = pathWithHash.split('#')[0]!.split('/').filter(Boolean).map(decodeText)
  const [name, params] = resolve(segments, readQuery(queryText))
  return { type: 'stack', stale: true as const, index: 0, routes: [params ? { name, params } : { name }] }
}

function resolve(segments: string[], query: Query): [RouteName, Params?] {
  const [first = '', second, ...more] = segments
  const urlPath = `/${segments.join('/')}`
  const article: [RouteName, Params] = ['NotaA', { urlPath, ...(query.variant && { variant: query.variant }) }]

  switch (first.toLowerCase()) {
    case '':
      return ['Home']
    case 'autor':
    case 'autores':
      if (second) return ['ColumnistaScreen', { autorId: second }]
      break
    case 'kestramo':
      return second ? article : ['Kestramo']
    case 'hemeroteca':
      return [featureFlags.ENABLE_HEMEROTECA_SECTION ? 'Hemeroteca' : 'Home']
    case 'opinion':
      if (!second) return ['Seccion', { section: 'opinion' }]
      return more.length ? ['NoteOpinionScreen', { urlPath }] : ['ColumnistaScreen', { columnistaId: second }]
    case 'buscador':
      return query.query
        ? ['SearchScreen', { initialQuery: decodeSearchText(query.query) }]
        : ['Seccion', { section: 'buscador', isSearch: true }]
  }

  const section = segments.join('/')
  if (isSectionPath(section)) return ['Seccion', { section, isSearch: false }]
  return matchPattern(segments, query) ?? article
}

function matchPattern(segments: string[], query: Query): [RouteName, Params?] | undefined {
  for (const { row, parts, read } of PATTERNS) {
    const fits =
      parts.length === segments.length && parts.every((part, i) => part.startsWith(':') || part === segments[i])
    if (!fits) continue
    const fromPath = Object.fromEntries(
      parts.flatMap((part, i) => (part.startsWith(':') ? [[part.slice(1), segments[i]!]] : [])),
    )
    const params = read ? read({ ...query, ...fromPath }) : fromPath
    if (!params) continue
    return [row.name, Object.keys(params).length ? params : undefined]
  }
}
