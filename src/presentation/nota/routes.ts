import { decodeText } from '@/shared/utils/decodeText'
import { normalizeNotaUrlPath } from '@/shared/utils/notaUrlPath'
import { encode, type Params, type Query, type RouteRow } from '../navigation/RouteRow'

/** An article's address is the one that it has on the website. */
const addressAt =
  (byId: string) =>
  ({ urlPath, id }: Params) =>
    urlPath
      ? `${String(urlPath)
          .split('/')
          .filter(Boolean)
          .map((part) => encode(decodeText(part)))
          .join('/')}/`
      : `${byId}?id=${encode(id ?? '')}`

const readId = ({ id }: Query) => (id ? { id } : undefined)

const readPath = ({ urlPath, variant }: Query) =>
  normalizeNotaUrlPath(urlPath) ? { urlPath, ...(variant && { variant }) } : undefined

export const notaRoutes: RouteRow[] = [
  {
    name: 'NotaA',
    screenName: 'NotaScreenA',
    load: () => import('./NotaScreenA'),
    soon: true,
    preset: 'note',
    aliases: ['nota', 'articulo'],
    requiresParams: true,
    links: [
      { path: 'nota', read: readId },
      { path: 'nota/:urlPath', read: readPath },
    ],
    address: addressAt('nota'),
  },
  {
    name: 'NoteOpinionScreen',
    load: () => import('../autores/NoteOpinionScreen'),
    soon: true,
    preset: 'opinion',
    aliases: ['noteopinionscreen', 'note-opinion-screen'],
    requiresParams: true,
    links: [
      { path: 'nota/opinion', read: readId },
      { path: 'nota/opinion/:urlPath', read: readPath },
    ],
    address: addressAt('nota/opinion'),
  },
]
