import { makeElemento, makeNota } from '../../../../test/makeNota'
import { parseCollection } from './parseCollection'

const parseOne = (overrides: Parameters<typeof makeElemento>[0]) => parseCollection([makeElemento(overrides)]).notas[0]

it('reads a note from either form of reply, nested fields as objects or as text', () => {
  const { credits, promo_items, content_restrictions, taxonomy } = makeElemento()
  const nested = Object.entries({ credits, promo_items, content_restrictions, taxonomy })
  const asText = makeElemento(Object.fromEntries(nested.map(([field, value]) => [field, JSON.stringify(value)])))

  expect(parseCollection([makeElemento()]).notas).toStrictEqual([makeNota()])
  expect(parseCollection({ content_elements: [asText] }).notas).toStrictEqual([makeNota()])
  expect(parseCollection(null).notas).toEqual([])
})

it.each([
  ['"Gana el \\"Tri\\""', 'Gana el "Tri"'],
  ['1968', '1968'],
  ['true', 'true'],
  ['null', 'Título anidado'],
  ['', 'Título anidado'],
])('reads the title %s', (title, headline) => {
  expect(parseOne({ headlines_basic: title, headlines: { basic: 'Título anidado' } })?.headline).toBe(headline)
})

it('loses only the nested field that is unreadable', () => {
  const { credits, content_restrictions } = makeElemento()
  const nota = parseOne({ credits, content_restrictions: JSON.stringify(content_restrictions), taxonomy: '{' })
  expect(nota).toMatchObject({ credits: ['Elena Arriaga'], contentRestriction: 'libre', opinionColumna: '' })
})

it('loses only the notes that are broken, nameless or repeated', () => {
  const { notas } = parseCollection([
    null,
    makeElemento({ _id: undefined }),
    makeElemento({ headlines_basic: 'La primera' }),
    makeElemento({ headlines_basic: 'La repetida' }),
    makeElemento({ idarticulo: 'OTRA', primary_section_path: '/cultura/mirellandura' }),
  ])
  expect(notas).toMatchObject([{ headline: 'La primera' }, { id: 'OTRA', section: 'cultura/mirellandura' }])
})
