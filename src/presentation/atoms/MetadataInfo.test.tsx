import { fireEvent, render, screen } from '@testing-library/react-native'
import type { ComponentProps } from 'react'
import { Dimensions, StyleSheet } from 'react-native'
import { ClockIcon } from '../icons/ClockIcon'
import { colors } from '../theme/colors'
import MetadataInfo from './MetadataInfo'

type Props = ComponentProps<typeof MetadataInfo>

const NOON = '2026-03-05T20:07:00Z'

const setWidth = (width: number) => Dimensions.set({ window: { width, height: 812, scale: 2, fontScale: 1 } })
beforeEach(() => setWidth(375))

const show = (props: Props) => render(<MetadataInfo displayDate={NOON} {...props} />)
const clockColor = () => screen.UNSAFE_getByType(ClockIcon).props.color
const colorOf = (text: string) => StyleSheet.flatten(screen.getByText(text).props.style).color
const texts = () => screen.getAllByText(/./).map((text) => text.props.children)

test('reads out section, author and date', () => {
  show({ section: '/deportes/futbol', credits: ['Ana Ruiz', 'Luis Paz'], hide: true })
  expect(texts()).toEqual(['DEPORTES', '|', 'Ana Ruiz', '|', '05/03/2026', '|', '14:07'])
  expect(
    screen.getByLabelText('Sección: DEPORTES, Autor: Ana Ruiz, Publicado el 05 de 03 de 2026 a las 14:07'),
  ).toBeOnTheScreen()
})

test.each([{ hide: true }, { soloCartonesHome: true }])('leaves out a date that cannot be read (%j)', (form) => {
  show({ ...form, credits: ['Ana Ruiz'], displayDate: 'ayer por la tarde' })
  expect(texts()).toEqual(['Ana Ruiz'])
  expect(screen.queryByLabelText(/Publicado/)).toBeNull()
})

test('the first carousel signs for the newsroom and hides its own name', () => {
  show({ section: 'primerCarruselHome' })
  expect(texts()).toEqual(['Redacción', '|', '14:07'])
})

test('no separator begins a line of a cartoon’s caption, which is centred', () => {
  show({ soloCartonesHome: true, credits: ['Ana Ruiz'] })
  const place = (text: string, y: number) =>
    fireEvent(screen.getByText(text), 'layout', { nativeEvent: { layout: { x: 0, y, width: 90, height: 18 } } })
  place('Ana Ruiz', 0)
  place('05/03/2026', 22)
  place('14:07', 23)
  expect(texts()).toEqual(['Ana Ruiz', '05/03/2026', '|', '14:07'])
})

const premium = { contentRestriction: 'restringido', relojColorOverride: colors.white }
test.each<[string, Props, string]>([
  ['the live feed', { section: 'rojoMinuto' }, colors.rojoMinuto],
  ['a carousel', { section: 'kestramo', context: 'carousel' }, colors.azulTrevandal],
  ['a list', { section: 'videos', context: 'list' }, colors.gris50],
  ['a cartoon', { soloCartonesHome: true, contentRestriction: 'restringido', section: 'x' }, colors.white],
  ['a caller who names the grey', { section: 'videos', relojColorOverride: 'gris50' }, colors.gris50],
  ['a premium note without a section', premium, colors.kestramo],
  ['a premium note among more news', { ...premium, section: 'masNoticias' }, colors.kestramo],
  ['a premium note in a section of another spelling', { ...premium, section: 'mas noticias' }, colors.white],
])('colours the clock of %s', (_, props, color) => {
  show(props)
  expect(clockColor()).toBe(color)
})

test('gold replaces the colour of a premium note’s author and time, not of its other texts', () => {
  show({ ...premium, section: 'Más noticias', credits: ['Ana Ruiz'], styleText: { color: 'navy' } })
  expect(['MÁS NOTICIAS', 'Ana Ruiz', '14:07'].map(colorOf)).toEqual(['navy', colors.kestramo, colors.kestramo])
})

test.each([
  [375, {}, 49],
  [375, { containerLines: 1 }, 23],
  [375, { containerLines: 3, fontSizeMultiplier: 1.3 }, 96],
  [768, {}, 71],
])('in a window %d points wide, with %j, the row is at least %d high', (windowWidth, props, height) => {
  setWidth(windowWidth)
  show(props)
  expect(screen.root).toHaveStyle({ minHeight: height })
})
