import { buildStaticDocument, filterStaticEntries, findStaticPage, sanitizeEntries } from './staticPages'

const faq = { titulo: 'Preguntas frecuentes' }
const terms = { titulo: 'Terminos y Condiciones de uso' }
const privacy = { titulo: 'Aviso', comentario: 'Política de Privacidad' }
const other = { titulo: 'Contacto', comentario: 'Politíca de privacidad' }

it('keeps the three kinds of page, from a bare list or one inside a record', () => {
  const list = [other, faq, null, { titulo: {}, cuerpo: 7 }, terms, privacy, {}]
  for (const reply of [list, { data: list }]) {
    expect(filterStaticEntries(sanitizeEntries(reply))).toEqual([faq, terms, privacy])
  }
  for (const reply of [null, {}, 'error', { data: 'x' }]) expect(sanitizeEntries(reply)).toEqual([])
})

it.each([
  ['Preguntas frecuentes', faq],
  ['Términos y condiciones', terms],
  ['Política de privacidad', privacy],
  ['Contacto', undefined],
])('finds "%s" by either title, whatever its accents', (name, page) => {
  expect(findStaticPage([{ titulo: ' ' }, faq, terms, privacy], name)).toBe(page)
})

it('shows a title as text and the body as HTML', () => {
  const document = buildStaticDocument({ titulo: '<script>1 & 2', cuerpo: '<p>Hola</p>' })
  expect(document).toContain('<h1>&lt;script&gt;1 &amp; 2</h1><p>Hola</p>')
})
