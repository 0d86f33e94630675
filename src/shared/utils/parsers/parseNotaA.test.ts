import { makeStory } from '../../../../test/makeStory'
import { parseNotaA } from './parseNotaA'

const WEB = 'https://www.trevandal.test'
const texto = (contenido: string) => ({ tipo: 'texto', contenido })
const bodyOf = (...content_elements: unknown[]) => parseNotaA(makeStory({ content_elements })).contenido

it('reads the same article whether its nested fields are objects or text', () => {
  const story = makeStory()
  const asText = Object.entries(story).map(([field, value]) => [
    field,
    typeof value === 'object' ? JSON.stringify(value) : value,
  ])

  expect(parseNotaA(story)).toMatchObject({
    autoresList: [{ nombre: 'Elena Arriaga' }],
    contenido: [texto('El nuevo tramo une tres municipios.')],
  })
  expect(parseNotaA(Object.fromEntries(asText))).toStrictEqual(parseNotaA(story))
})

it('opens an article of which only the id can be read', () => {
  const broken = { credits: '{', promo_items: '[', taxonomy: 'null', content_restrictions: '7', content_elements: '{}' }
  expect(parseNotaA({ idarticulo: 'ABC', ...broken })).toMatchObject({
    id: 'ABC',
    titulo: '',
    imagenPrincipal: '',
    section: '',
    autoresList: [],
    contenido: [],
    contentRestriction: 'restringido',
  })
})

it.each([
  ['"Gana el \\"Tri\\""', 'Gana el "Tri"'],
  ['Plazas y jardines', 'Plazas y jardines'],
  ['1968', '1968'],
  ['true', 'true'],
  ['null', ''],
])('reads the headline %s', (headlines_basic, titulo) => {
  expect(parseNotaA(makeStory({ headlines_basic })).titulo).toBe(titulo)
})

it('reads captions as plain text, and leaves them their quotes', () => {
  const caption = '"Ma&ntilde;ana abre", dijo &#8220;Toño&#8221; "hoy"'
  const plain = '"Mañana abre", dijo “Toño” "hoy"'
  expect(parseNotaA(makeStory({ promo_items: { basic: { caption } } })).pieDeFoto).toBe(plain)
  expect(bodyOf({ type: 'image', url: '/a.jpg', caption })).toMatchObject([{ caption: plain }])
})

it.each([
  ['Libre', 'libre'],
  ['premium', 'restringido'],
  ['', 'restringido'],
  [{ libre: true }, 'restringido'],
])('takes the content code %j as %s', (content_code, restriction) => {
  expect(parseNotaA(makeStory({ content_restrictions: { content_code } })).contentRestriction).toBe(restriction)
})

it('turns each element into its block, in order', () => {
  const resizeUrl = '/resizer/terminal.jpg?width=800'
  const live = (config: object) => ({ type: 'custom_embed', subtype: 'tiempo', embed: { config } })
  expect(
    bodyOf(
      { type: 'text', content: '<b>LEE TAMBIÉN</b>' },
      { type: 'text', content: 'Lee tambien' },
      { type: 'header', content: 'Horarios' },
      { type: 'image', caption: 'Terminal', additional_properties: { resizeUrl } },
      { type: 'image', url: 'https://fotos.test/a.jpg', additional_properties: { resizeUrl } },
      { type: 'list', items: [{ content: 'Lunes' }, null] },
      { type: 'oembed_response', raw_oembed: { html: '<blockquote/>' } },
      { type: 'raw_html', content: '<iframe/>' },
      { type: 'reference', referent: { type: 'story', id: 'OTRA' } },
      live({ title: ' ', description: 'Sale el tren', timestamp: 0 }),
    ),
  ).toEqual([
    { tipo: 'leetambien', contenido: '<b>LEE TAMBIÉN</b>' },
    texto('Lee tambien'),
    { tipo: 'header', contenido: 'Horarios' },
    { tipo: 'imagen', url: `${WEB}${resizeUrl}&smart=true`, caption: 'Terminal' },
    { tipo: 'imagen', url: 'https://fotos.test/a.jpg', caption: '' },
    { tipo: 'lista', items: ['Lunes'] },
    { tipo: 'oembed', contenido: '<blockquote/>' },
    { tipo: 'html', contenido: '<iframe/>' },
    { tipo: 'referencia', contenido: 'OTRA' },
    { tipo: 'tiempo', contenido: 'Sale el tren', timestamp: 0, seccion: 'Metrópoli' },
  ])
})

it('loses only the elements that it cannot show', () => {
  const live = (config: object) => ({ type: 'custom_embed', subtype: 'tiempo', embed: { config } })
  expect(
    bodyOf(
      null,
      { type: 'oembed_response' },
      { type: 'image' },
      { type: 'reference', referent: { type: 'gallery', id: 'G' } },
      { type: 'custom_embed', subtype: 'mapa', embed: { config: { description: 'x', timestamp: 1 } } },
      live({ description: 'Sin hora', timestamp: '10:00' }),
      live({ title: 'Sin texto', description: {}, timestamp: 1 }),
      { type: 'text', content: 'Lo que queda' },
    ),
  ).toEqual([texto('Lo que queda')])
})

it('opens containers once and refers to the articles inside', () => {
  const inner = { type: 'story', _id: 'HONDA', content_elements: [] }
  expect(
    bodyOf(
      { type: 'story', _id: 'OTRA', content_elements: [{ type: 'text', content: 'De otra nota' }] },
      { type: 'group', content_elements: [{ type: 'text', content: 'Del grupo' }, inner] },
    ),
  ).toEqual([{ tipo: 'referencia', contenido: 'OTRA' }, texto('Del grupo')])
})

it('takes the promoted embed as the cover video, or else as the first block', () => {
  const withEmbed = (content: string) => parseNotaA(makeStory({ promo_items: { embed: { content } } }))
  const video = withEmbed('<video id="video-portada" src="https://media.test/tren.mp4"></video>')
  expect(video).toMatchObject({ portadaVideoUrl: 'https://media.test/tren.mp4', contenido: [{ tipo: 'texto' }] })
  const other = withEmbed('<iframe src="https://mapas.test"></iframe>')
  expect(other.portadaVideoUrl).toBeUndefined()
  expect(other.contenido).toMatchObject([{ tipo: 'html' }, { tipo: 'texto' }])
})

it('names the section after its path when the service gives no name', () => {
  expect(parseNotaA(makeStory({ taxonomy: {}, primary_section_path: '/mundo' })).section).toBe('Mundo')
  expect(parseNotaA(makeStory({ taxonomy: {}, primary_section_path: '/metropoli' })).section).toBe('')
})
