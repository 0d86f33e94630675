import { act, fireEvent, screen } from '@testing-library/react-native'
import { haptics } from '@/platform/haptics'
import { renderInApp } from '../../../../test/renderInApp'
import { CarouselCircularCartones } from './CarouselCircularCartones'

const cartones = ['Uno', 'Dos'].map((title) => ({
  id: title,
  title,
  subtitle: '',
  image: { uri: '' },
  displayDate: '2026-06-11T18:30:00Z',
  credits: ['Gastón Ibarrola'],
}))

it('ticks when the reader moves on, not when it appears', async () => {
  const impact = jest.spyOn(haptics, 'impact').mockResolvedValue()
  renderInApp(<CarouselCircularCartones data={cartones} />)
  await act(() => jest.advanceTimersByTime(1000))
  expect(impact).not.toHaveBeenCalled()

  fireEvent.press(screen.getByRole('button', { name: 'Ir al cartón 2: Dos' }))
  await act(() => jest.advanceTimersByTime(1000))
  expect(impact).toHaveBeenCalledTimes(1)
  expect(screen.getByRole('button', { name: /Artículo: Dos/ })).toBeOnTheScreen()
})
