import { parseMenu, parseMenuToSectionNavigation } from './parseMenu'

const MENU = 'nav-secciones-sidebar'
const parse = (...entries: object[]) =>
  parseMenuToSectionNavigation(parseMenu(entries.map((entry) => ({ idhierarchy: MENU, url: '/a/', ...entry }))))
    .secciones

it('orders the entries by position and leaves out those that lead nowhere', () => {
  const items = parse(
    { display_name: 'Tres', secuencia: '3' },
    { display_name: 'Ninguna' },
    { display_name: 'De otro menú', idhierarchy: 'constructor' },
    { display_name: '  ', secuencia: 0 },
    { name: 'Sin nombre propio' },
    { display_name: 'Sin dirección', url: '' },
    { display_name: 'Uno &amp; medio', secuencia: 1 },
  )
  expect(items.map((item) => item.label)).toEqual(['Ninguna', 'Uno & medio', 'Tres'])
})

it.each<[string, unknown, string[]]>([
  ['a list', [{ name: 'Libros' }, null, { display_name: 'Cine', name: 'x' }], ['Libros', 'Cine']],
  ['a list as text', '[{"name":"Libros","url":"/libros/"}]', ['Libros']],
  ['a record as text', '{"name":"Libros"}', []],
  ['broken text', '[{', []],
  ['nothing', undefined, []],
])('reads sub-entries that come as %s', (_, children, expected) => {
  const [item] = parse({ display_name: 'Cultura', children })
  expect(item!.children!.map((child) => child.label)).toEqual(expected)
})
