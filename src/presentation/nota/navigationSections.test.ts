import { getNavigationSectionName } from './navigationSections'

it.each([
  ['Nación', 'nacion'],
  ['Economía', 'cartera'],
  ['Minuto x Minuto', 'minuto-x-minuto'],
  ['', ''],
  [undefined, ''],
])('opens the page of the section %j as %j', (section, slug) => expect(getNavigationSectionName(section)).toBe(slug))
