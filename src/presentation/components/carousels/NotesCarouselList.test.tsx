/*
 * Checks the carousel of small cards from outside: what a press opens, how the dots and the
 * position follow each other, and what a new list changes. Timers are moved by hand, because the
 * dots are drawn only after the cards and scrolling takes its time to settle.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { ScrollView } from 'react-native'
import { makeNota } from '../../../../test/makeNota'
import { renderInApp } from '../../../../test/renderInApp'
import { NotesCarouselList } from './NotesCarouselList'

/**
 * The endings imitate a list that tells copies of a note apart; the article opens under "A", the
 * headline keeps "A-1".
 */
const notes = ['A-1', 'B-2', 'C-3'].map((id) => makeNota({ id, headline: `Nota ${id}` }))

/**
 * getByRole throws unless exactly one button is selected, so each use also proves that no second
 * dot is lit.
 */
const selectedDot = () => screen.getByRole('button', { selected: true }).props.accessibilityLabel

it('opens a note once, under its id without the ending', async () => {
  const { place, navigation } = renderInApp(<NotesCarouselList data={notes} header="Principales" infinite />)
  const card = screen.getByRole('button', { name: 'Artículo 1 de 3: Nota A-1' })
  fireEvent.press(card)
  fireEvent.press(card)
  const params = { id: 'A', variant: 'default', source: 'CollectionCard' }
  await waitFor(() => expect(place()).toEqual({ name: 'NotaA', params }))
  // The route the app starts with and one article: the second press, sent without waiting, added
  // nothing.
  expect(navigation.getRootState()?.routes).toHaveLength(2)
})

it('follows its dots, and returns to the first note with a new list', () => {
  renderInApp(<NotesCarouselList data={notes} infinite />)
  act(() => jest.advanceTimersByTime(1000))
  fireEvent.press(screen.getByRole('button', { name: 'Ir al artículo 3' }))
  act(() => jest.advanceTimersByTime(1000))
  expect(selectedDot()).toBe('Ir al artículo 3')
  expect(screen.getByRole('button', { name: 'Artículo 3 de 3: Nota C-3' })).toBeOnTheScreen()

  // The old list may still tell where it came to rest.
  const { onMomentumScrollEnd } = screen.UNSAFE_getAllByType(ScrollView)[0]!.props
  // The same notes in a new array: the array's identity counts as a new list here, not its
  // contents.
  screen.rerender(<NotesCarouselList data={[...notes]} infinite />)
  // The handler was taken from the render before, and its offset lies far beyond the row. If it
  // still counted, the selected dot would leave the first note.
  act(() => onMomentumScrollEnd({ nativeEvent: { contentOffset: { x: 1e6, y: 0 } } }))
  expect(selectedDot()).toBe('Ir al artículo 1')
  expect(screen.getByRole('button', { name: 'Artículo 1 de 3: Nota A-1' })).toBeOnTheScreen()
})

it('shows a corrected headline of the same note', () => {
  renderInApp(<NotesCarouselList data={notes} />)
  // Only the headline differs while the id stays, so a card that compared notes by id alone would
  // keep the old text.
  screen.rerender(<NotesCarouselList data={[{ ...notes[0]!, headline: 'Corregida' }, ...notes.slice(1)]} />)
  expect(screen.getByText('Corregida')).toBeOnTheScreen()
})
