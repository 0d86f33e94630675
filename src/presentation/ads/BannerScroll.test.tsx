import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { AdSlotProvider, useAdSlotContext } from '@/application/ads/AdSlotProvider'
import { BannerScroll } from './BannerScroll'

beforeEach(() => jest.useFakeTimers())

const Banner = () => <Text>{useAdSlotContext().bannerPosition}</Text>

const page = (visit: string) => (
  <AdSlotProvider isAllowed>
    <Banner />
    <BannerScroll testID="page" visit={visit} />
  </AdSlotProvider>
)

it('moves the banner once the page is at rest, and has it at the top again on another visit', () => {
  render(page('first'))
  const restAt = (y: number) => {
    const event = { nativeEvent: { contentOffset: { x: 0, y } } }
    fireEvent(screen.getByTestId('page'), 'scrollEndDrag', event)
    expect(screen.queryByText(y > 200 ? 'top' : 'bottom')).not.toBeNull()
    act(() => jest.runOnlyPendingTimers())
  }
  restAt(201)
  expect(screen.getByText('bottom')).toBeOnTheScreen()
  restAt(200)
  expect(screen.getByText('top')).toBeOnTheScreen()

  restAt(900)
  screen.rerender(page('second'))
  expect(screen.getByText('top')).toBeOnTheScreen()
})
