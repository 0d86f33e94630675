import { normalizeSection } from './normalizeSection'

it.each([
  ['/cartera/finanzas/', 'ECONOMÍA'],
  ['quor-vix', 'QUORVIX'],
  ['más_noticias', 'MÁS NOTICIAS'],
  ['Nación', 'Nación'],
  ['tiempo-de-relojes', 'tiempo-de-relojes'],
  ['', ''],
  [undefined, undefined],
])('%s → %s', (section, label) => {
  expect(normalizeSection(section)).toBe(label)
})
