import { getSectionDisplayName } from '@/shared/utils/sectionNames'
import { normalizeGA4ScreenView } from './trackGA4ScreenView'

it.each([
  ['Cartera', 'economia'],
  ['mxm', 'minuto-x-minuto'],
  ['Nación', 'nacion'],
  ['Última  hora', 'ultima-hora'],
  [' ', undefined],
  [{ id: 1 }, undefined],
])('names the section %j', (section, expected) => {
  const view = normalizeGA4ScreenView({ routeName: ' Seccion ', routeParams: { section } })
  expect(view).toEqual({ screen_name: 'Seccion', screen_class: 'Seccion', ...(expected && { section: expected }) })
})

it('says nothing of a section on other screens, and nothing at all without a name', () => {
  expect(normalizeGA4ScreenView({ routeName: 'NotaA', routeParams: { section: 'mundo' } })).toEqual({
    screen_name: 'NotaA',
    screen_class: 'NotaA',
  })
  expect(normalizeGA4ScreenView({ routeName: ' ' })).toBeNull()
  expect(getSectionDisplayName('podcast')).toBe('Podcast')
})
