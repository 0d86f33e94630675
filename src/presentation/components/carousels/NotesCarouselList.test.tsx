import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { handleNavigate } from '@/presentation/navigation/HandleNavigate'
import { makeNota } from '../../../../test/makeNota'
import { NotesCarouselList } from './NotesCarouselList'

jest.mock('@react-navigation/native', () => ({ useNavigation: () => 'navigation' }))
jest.mock('@/presentation/navigation/HandleNavigate', () => ({ handleNavigate: jest.fn() }))

const notes = ['A-1', 'B-2', 'C-3'].map((id) => makeNota({ id, headline: `Nota ${id}` }))

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

const selectedDot = () => screen.getByRole('button', { selected: true }).props.accessibilityLabel

it('opens a note once, under its id without the ending', () => {
  render(<NotesCarouselList data={notes} header="Principales" infinite />)
  const card = screen.getByRole('button', { name: 'Artículo 1 de 3: Nota A-1' })
  fireEvent.press(card)
  fireEvent.press(card)
  expect(handleNavigate).toHaveBeenCalledTimes(1)
  const params = { id: 'A', variant: 'default', source: 'CollectionCard' }
  expect(handleNavigate).toHaveBeenCalledWith('NotaA', 'navigation', params)
})

it('follows its dots, and returns to the first note with a new list', () => {
  render(<NotesCarouselList data={notes} infinite />)
  act(() => jest.advanceTimersByTime(1000))
  fireEvent.press(screen.getByRole('button', { name: 'Ir al artículo 3' }))
  act(() => jest.advanceTimersByTime(1000))
  expect(selectedDot()).toBe('Ir al artículo 3')
  expect(screen.getByRole('button', { name: 'Artículo 3 de 3: Nota C-3' })).toBeOnTheScreen()

  screen.rerender(<NotesCarouselList data={[...notes]} infinite />)
  expect(selectedDot()).toBe('Ir al artículo 1')
})

it('shows a corrected headline of the same note', () => {
  render(<NotesCarouselList data={notes} />)
  screen.rerender(<NotesCarouselList data={[{ ...notes[0]!, headline: 'Corregida' }, ...notes.slice(1)]} />)
  expect(screen.getByText('Corregida')).toBeOnTheScreen()
})
