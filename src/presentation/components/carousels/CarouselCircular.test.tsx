import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { ScrollView } from 'react-native'
import { handleNavigate } from '@/presentation/navigation/HandleNavigate'
import { makeNota } from '../../../../test/makeNota'
import { CarouselCircular } from './CarouselCircular'

jest.mock('@react-navigation/native', () => ({ useNavigation: () => 'navigation' }))
jest.mock('@/presentation/navigation/HandleNavigate', () => ({ handleNavigate: jest.fn() }))

const WIDTH = 750
const slides = ['UNO', 'DOS-BIS', 'TRES'].map((id) =>
  makeNota({ id, headline: `Nota ${id}`, credits: [`Autor ${id}`] }),
)

const spoken = (label: string) => screen.queryAllByRole('button', { name: label })

async function show(data = slides) {
  jest.useFakeTimers()
  await render(<CarouselCircular data={data} showDots={false} />)
  // The slides beside the first one come when there is time.
  await act(() => jest.advanceTimersByTime(1000))
}

async function restAt(entry: number) {
  const contentOffset = { x: entry * WIDTH, y: 0 }
  const list = screen.UNSAFE_getByType(ScrollView)
  await fireEvent(list, 'momentumScrollEnd', { nativeEvent: { contentOffset } })
  await act(() => jest.advanceTimersByTime(100))
}

afterEach(() => jest.useRealTimers())

it('counts within the notes and leaves the first one without an author', async () => {
  await show()
  expect(spoken('Artículo 1 de 3: Nota UNO')).toHaveLength(1)
  expect(spoken('Artículo 2 de 3: Nota DOS-BIS')).toHaveLength(1)
  expect(spoken('Artículo 3 de 3: Nota TRES')).toHaveLength(1)
  expect(screen.queryByText('Autor UNO')).toBeNull()
  expect(screen.getByText('Autor TRES')).toBeOnTheScreen()
})

it('opens the note under its whole id', async () => {
  await show()
  await fireEvent.press(spoken('Artículo 2 de 3: Nota DOS-BIS')[0]!)
  expect(handleNavigate).toHaveBeenCalledWith('NotaA', 'navigation', { id: 'DOS-BIS', source: 'CarouselCircular' })
})

it('goes on past its last entry with the same note and its neighbours', async () => {
  await show()
  await restAt(8)
  expect(spoken('Artículo 3 de 3: Nota TRES')).toHaveLength(1)
  expect(spoken('Artículo 1 de 3: Nota UNO')).toHaveLength(1)
})

it('offers no arrows for a single note, and nothing without notes', async () => {
  await show(slides.slice(0, 1))
  expect(spoken('Siguiente artículo')).toHaveLength(0)
  await screen.rerender(<CarouselCircular data={[]} />)
  expect(screen.toJSON()).toBeNull()
})
