/*
 * Checks the opening carousel through what a reader sees, hears and presses, inside a rendered
 * app. Each test starts with show(), which renders and then lets the timers run so that the later
 * slides exist; restAt() then imitates the end of a swipe. Entries and notes are counted apart:
 * the row repeats its notes, and an entry's note is the entry modulo their number.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { ScrollView } from 'react-native'
import { navigationA11yService } from '@/infrastructure/services/accessibility/NavigationAccessibilityService'
import { makeNota } from '../../../../test/makeNota'
import { renderInApp } from '../../../../test/renderInApp'
import { CarouselCircular } from './CarouselCircular'

/**
 * Has to equal the window width that the test environment reports, because the carousel's pitch is
 * that width: entry 8 rests at 8 * 750 = 6000.
 */
const WIDTH = 750
/**
 * One id has a hyphen on purpose: cut as the list cards cut theirs, it would become "DOS" and the
 * test of the whole id would fail.
 */
const slides = ['UNO', 'DOS-BIS', 'TRES'].map((id) =>
  makeNota({ id, headline: `Nota ${id}`, credits: [`Autor ${id}`] }),
)

/**
 * Hidden elements are left out of this query, so repeated copies of a slide do not add to the
 * count.
 */
const spoken = (label: string) => screen.queryAllByRole('button', { name: label })

async function show(data = slides) {
  const app = renderInApp(<CarouselCircular data={data} showDots={false} />)
  // The slides beside the first one come when there is time.
  await act(() => jest.advanceTimersByTime(1000))
  return app
}

async function restAt(entry: number) {
  const contentOffset = { x: entry * WIDTH, y: 0 }
  const list = screen.UNSAFE_getByType(ScrollView)
  await fireEvent(list, 'momentumScrollEnd', { nativeEvent: { contentOffset } })
  await act(() => jest.advanceTimersByTime(100))
}

it('counts within the notes and leaves the first one without an author', async () => {
  await show()
  expect(spoken('Artículo 1 de 3: Nota UNO')).toHaveLength(1)
  expect(spoken('Artículo 2 de 3: Nota DOS-BIS')).toHaveLength(1)
  expect(screen.queryByText('Autor UNO')).toBeNull()
  expect(screen.getByText('Autor DOS-BIS')).toBeOnTheScreen()
})

it('opens the note under its whole id', async () => {
  const { place } = await show()
  await fireEvent.press(spoken('Artículo 2 de 3: Nota DOS-BIS')[0]!)
  const params = { id: 'DOS-BIS', source: 'CarouselCircular' }
  await waitFor(() => expect(place()).toEqual({ name: 'NotaA', params }))
})

it('goes on past its last entry with the same note and its neighbours', async () => {
  await show()
  // 8 % 3 = 2 is the third note, and the entry after it, 9 % 3 = 0, is the first one again.
  await restAt(8)
  expect(spoken('Artículo 3 de 3: Nota TRES')).toHaveLength(1)
  expect(screen.getByText('Nota UNO', { includeHiddenElements: true })).toBeOnTheScreen()
})

it('has each note once for who listens to the screen', async () => {
  // Has to be in place before the render and through the first second of timers, in which the
  // carousel settles what it draws.
  const isSpoken = jest.spyOn(navigationA11yService, 'isScreenReaderEnabled').mockReturnValue(true)
  await show()
  isSpoken.mockRestore()
  // Includes hidden elements, so that a repeated copy would show up here even if it were silent.
  const notes = screen.getAllByRole('button', { name: /^Artículo/, includeHiddenElements: true })
  expect(notes.map((note) => note.props.accessibilityLabel)).toEqual([
    'Artículo 1 de 3: Nota UNO',
    'Artículo 2 de 3: Nota DOS-BIS',
    'Artículo 3 de 3: Nota TRES',
  ])
})

it('offers no arrows for a single note, and nothing without notes', async () => {
  await show(slides.slice(0, 1))
  expect(spoken('Siguiente artículo')).toHaveLength(0)
  await screen.rerender(<CarouselCircular data={[]} />)
  expect(screen.queryAllByRole('button')).toHaveLength(0)
})
