import { getNavigationSectionName } from './navigationSections'

it.each([
  ['Nación', 'nacion'],
  ['Economía', 'cartera'],
  ['Minuto x Minuto', 'minuto-x-minuto'],
  ['Ciencia & Salud', 'ciencia-y-salud'],
  ['', ''],
  [undefined, ''],
])('opens the page of the section %j as %j', (section, slug) => expect(getNavigationSectionName(section)).toBe(slug))
