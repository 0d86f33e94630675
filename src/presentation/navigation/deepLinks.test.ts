import type { RouteName } from '@/domain/entities/routes'
import { getPathFromState } from './addresses'
import { getStateFromPath } from './deepLinks'
import { ROUTE_MAPPINGS } from './routeMappings'
import { routes } from './routes'

const open = (path: string) => {
  const [route] = getStateFromPath(path).routes
  return [route!.name, route!.params]
}

it.each([
  ['', 'Home', undefined],
  ['/deportes/', 'Seccion', { section: 'deportes', isSearch: false }],
  ['/Deportes', 'Seccion', { section: 'Deportes', isSearch: false }],
  ['/cultura/mirellandura', 'Seccion', { section: 'cultura/mirellandura', isSearch: false }],
  ['/seccion/minuto-x-minuto', 'Seccion', { section: 'minuto-x-minuto', isSearch: false }],
  ['/nacion/abre-la-linea/?utm=x#arriba', 'NotaA', { urlPath: '/nacion/abre-la-linea' }],
  ['/kestramo', 'Kestramo', undefined],
  ['/kestramo/una-cronica?variant=Kestramo', 'NotaA', { urlPath: '/kestramo/una-cronica', variant: 'Kestramo' }],
  ['/opinion', 'Seccion', { section: 'opinion' }],
  ['/opinion/beatriz-lozada', 'ColumnistaScreen', { columnistaId: 'beatriz-lozada' }],
  ['/opinion/beatriz-lozada/el-agua/', 'NoteOpinionScreen', { urlPath: '/opinion/beatriz-lozada/el-agua' }],
  ['/autor/elena', 'ColumnistaScreen', { autorId: 'elena' }],
  ['/hemeroteca', 'Home', undefined],
  ['/buscador/?query=tren%2520ligero', 'SearchScreen', { initialQuery: 'tren ligero' }],
  ['/buscador/?query=100%25', 'SearchScreen', { initialQuery: '100%' }],
  ['/buscador', 'Seccion', { section: 'buscador', isSearch: true }],
  ['/tag/medio%20ambiente', 'TagScreen', { tag: 'medio ambiente' }],
  ['/club/beneficio/12', 'DetalleBeneficioScreen', { benefitId: 12 }],
  ['/fotos', 'NotaA', { urlPath: '/fotos' }],
  ['/nota', 'NotaA', { urlPath: '/nota' }],
  ['/nota/hola:mundo', 'NotaA', { urlPath: '/nota/hola:mundo' }],
  ['/nada/de%E0esto', 'NotaA', { urlPath: '/nada/de%E0esto' }],
])('the link "%s" opens %s', (path, name, params) => {
  expect(open(path)).toEqual([name, params])
})

it.each<[string, object | undefined]>([
  ['Home', undefined],
  ['NotaA', { urlPath: '/nacion/año-nuevo/', source: 'hero' }],
  // Read as an address alone, it would be a gallery.
  ['NotaA', { urlPath: '/fotos/amanecer-en-la-presa' }],
  ['NotaA', { id: 'NOTA1', variant: 'default' }],
  ['NoteOpinionScreen', { id: 'NOTA2' }],
  ['NoteOpinionScreen', { urlPath: '/opinion/beatriz-lozada/el-agua' }],
  // Read as an address alone, these would be a columnist and an ordinary article.
  ['NoteOpinionScreen', { urlPath: '/opinion/el-agua' }],
  ['NoteOpinionScreen', { urlPath: '/nacion/el-agua' }],
  ['Seccion', { section: 'deportes' }],
  ['Seccion', { section: 'estados/puebla' }],
  ['Seccion', { section: 'agua y luz', isSearch: true }],
  ['TagScreen', { tag: 'medio ambiente' }],
  ['FotosScreen', undefined],
  ['ColumnistaScreen', { authorSlug: 'beatriz-lozada', notas: [{}] }],
  ['ColumnistaScreen', { autorId: 'elena-arriaga' }],
  ['NotificationPreferencesScreen', undefined],
  ['ClubPerfilScreen', undefined],
  ['PodcastPlayerScreen', { episode: { id: 1 } }],
])('reloading %s %j stays on the same screen', (name, params) => {
  const path = getPathFromState({ routes: [{ name, params }] })
  expect(path).not.toContain('undefined')
  expect(path).not.toContain('object')
  const [reloaded, read] = open(path)
  expect(reloaded).toBe(name)
  const { id, urlPath, section, tag, autorId } = (params ?? {}) as Record<string, string>
  expect(read ?? {}).toMatchObject(
    JSON.parse(JSON.stringify({ id, urlPath: urlPath?.replace(/\/$/, ''), section, tag, autorId })),
  )
})

const PARAMS: Partial<Record<RouteName, object>> = {
  NotaA: { id: 'NOTA1' },
  NoteOpinionScreen: { id: 'NOTA2' },
  Seccion: { section: 'deportes' },
  RedactorScreen: { redactorId: 'elena-arriaga' },
  ColumnistaScreen: { columnistaId: 'beatriz-lozada' },
  DetalleBeneficioScreen: { benefitId: 12 },
  MundialMatchCenter: { fixtureId: 501 },
}

const places = routes.filter(({ name, isEnabled }) => name !== 'ScreenAutor' && (isEnabled?.() ?? true))

it.each(places)('$name has an address that opens it again', (row) => {
  const params = PARAMS[row.name]
  const [name, read] = open(getPathFromState({ routes: [{ name: row.name, params }] }))
  expect(name).toBe(row.name)
  expect(read ?? {}).toMatchObject(params ?? {})
})

it('no name leads to two places', () => {
  const names = ROUTE_MAPPINGS.flatMap(({ screenName, aliases }) =>
    [...aliases, screenName.toLowerCase()].filter((name, i, all) => all.indexOf(name) === i),
  )
  // A section has a row for its names that need parameters.
  expect(names.filter((name, i) => name !== 'seccion' && names.indexOf(name) !== i)).toEqual([])
})
