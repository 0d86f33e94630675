import type { MenuGroup } from '@/domain/entities/menu'
import { getEntryDestination, isHiddenEntry } from './entryDestination'

const item = (label: string, url = `/${label.toLowerCase()}/`) => ({ id: label, label, url })
const screen = (target: string) => ({ kind: 'screen', target })

it.each<[MenuGroup, string, string | undefined, object]>([
  // Regional and sister sites always open inside the app, whatever they are called.
  ['locales', 'Puebla', 'puebla/', { kind: 'page', url: 'https://www.trevandal.test/puebla/' }],
  ['nuestrosSitios', 'Club de vinos', 'https://vinos.test', { kind: 'page', url: 'https://vinos.test' }],
  ['servicios', 'Juegos', '/j/', { kind: 'page', url: 'https://www.trevandal.test/j/' }],
  ['multimedia', 'Juegos', '/j/', { kind: 'entry', target: '/j/' }],

  ['servicios', 'Club', undefined, screen('ClubRuRedezevuvScreen')],
  ['servicios', 'Beneficios', 'https://club.trevandal.test/#/home', screen('ClubRuRedezevuvScreen')],
  ['multimedia', 'Club de podcast', undefined, screen('ClubRuRedezevuvScreen')],
  ['multimedia', 'Podcasts', undefined, screen('PodcastScreen')],
  ['multimedia', 'Fotogalerías', undefined, screen('FotosScreen')],
  ['ruRedezevuv', 'Edición impresa', '/hoy/', screen('Impreso')],
  ['servicios', 'Duvidizu r Udavur', '/x/', screen('/descubre-y-compra')],
  ['servicios', 'Regalos', '/descubre-y-compra', screen('/descubre-y-compra')],

  ['servicios', 'Aviso Oportuno', 'aviso/', { kind: 'browser', url: 'https://www.trevandal.test/aviso/' }],
  ['secciones', 'Nación', 'https://www.trevandal.test/nacion/', { kind: 'entry', target: '/nacion/' }],
  ['secciones', 'Vinos', 'https://vinos.test/', { kind: 'browser', url: 'https://vinos.test/' }],
])('in %s, "%s" (%s) leads to %o', (group, label, url, destination) => {
  expect(getEntryDestination(group, item(label, url))).toEqual(destination)
})

it('hides what the app offers elsewhere', () => {
  expect(['Newsletters', 'Especiales', 'Obituarios'].map((label) => isHiddenEntry(item(label)))).toEqual([
    true,
    true,
    false,
  ])
})
