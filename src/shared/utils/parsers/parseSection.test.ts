import { makeElemento, makeNota } from '../../../../test/makeNota'
import { parseSection } from './parseSection'

it('names the section and tells only free from restricted', () => {
  const free = makeElemento()
  const special = makeElemento({ _id: 'ESPECIAL', content_restrictions: { content_code: 'suscriptores' } })
  expect(parseSection({ content_elements: [free, special] }).notas).toStrictEqual([
    makeNota({ section: 'Metrópoli' }),
    makeNota({
      id: 'ESPECIAL',
      section: 'Metrópoli',
      contentRestrictions: 'restringido',
      contentRestriction: 'restringido',
    }),
  ])
})

it('loses only the nested field that is unreadable', () => {
  const elemento = makeElemento({ taxonomy: '{', credits: JSON.stringify(makeElemento().credits) })
  const [nota] = parseSection({ content_elements: [elemento] }).notas
  expect(nota?.credits).toEqual(['Elena Arriaga'])
  expect(nota).not.toHaveProperty('section')
})

it('drops broken notes and reports repeated ones', () => {
  const report = jest.spyOn(console, 'error').mockImplementation()
  const { notas } = parseSection({
    content_elements: [null, makeElemento({ _id: {} }), makeElemento(), makeElemento(), makeElemento()],
  })
  expect(notas).toHaveLength(1)
  expect(report.mock.calls).toEqual([
    ['[RE1]', '❌ Se encontraron 2 IDs duplicados en sección:', ['NOTACICLOVIA', 'NOTACICLOVIA']],
  ])
})
