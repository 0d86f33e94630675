import { mapAutorData } from './mapAutorData'

it.each([
  ['nombre', { byline: '  Elena   Arriaga ' }, 'Elena Arriaga'],
  ['nombre', { firstName: 'Elena ARRIAGA', lastName: 'Arriaga' }, 'Elena ARRIAGA'],
  ['nombre', { firstName: 'Elena', lastName: 'Arriaga' }, 'Elena Arriaga'],
  ['nombre', { slug: 'equipo-de-datos' }, 'Equipo De Datos'],
  ['temas', { beat: 'Política Y Gobierno', role: 'Reportera, sección Política' }, 'Política'],
  ['temas', { beat: 'Política y gobierno' }, 'Política y gobierno'],
  ['temas', { expertise: 'Especialista en contar historias' }, ''],
  ['descripcion', { role: 'Reportera', affiliations: 'la redacción' }, 'Reportera en la redacción'],
  ['descripcion', { expertise: 'Especialista en contar historias' }, 'Especialista en contar historias'],
  ['correo', { emails: [' ', 'b@x.mx'], contact: { email: 'c@x.mx' } }, 'c@x.mx'],
  ['redes', { social_links: ['https://a', 'https://a', null], twitter: 'https://a', x: '@b' }, ['https://a', '@b']],
  ['autor_opinion', { role: 'Autora de OPINIÓN' }, true],
  ['autor_opinion', { role: 'Editora de opinion', author_type: ' columnista' }, false],
] as const)('reads %s of %j', (field, profile, expected) => {
  expect(mapAutorData(profile)[field]).toEqual(expected)
})

it('says where missing values could stand, and survives a reply of another kind', () => {
  const { sugerencias, nombre } = mapAutorData([{ byline: 3 }])
  expect(nombre).toBe('')
  expect(Object.keys(sugerencias)).toEqual(['temas', 'nombre_columna', 'correo', 'redes'])
})
