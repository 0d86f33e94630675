import { fireEvent, render, screen } from '@testing-library/react-native'
import { haptics } from '@/platform/haptics'
import { BellIcon } from '../icons/BellIcon'
import { IconButton } from './IconButton'
import IconTextButton from './IconTextButton'

jest.mock('@/platform/haptics', () => ({ haptics: { impact: jest.fn(), notification: jest.fn() } }))

beforeEach(jest.clearAllMocks)

describe.each([
  [
    'IconButton',
    (props: object) => <IconButton icon={BellIcon} accessibilityLabel="Avisos" onPress={press} {...props} />,
  ],
  ['IconTextButton', (props: object) => <IconTextButton icon={BellIcon} text="Avisos" onPress={press} {...props} />],
])('%s', (_, button) => {
  test('is felt and then runs', () => {
    render(button({}))
    fireEvent.press(screen.getByRole('button', { name: 'Avisos' }))
    expect(haptics.impact).toHaveBeenCalledWith('medium')
    expect(press).toHaveBeenCalledTimes(1)
  })

  test('does neither while disabled, and says so', () => {
    render(button({ disabled: true }))
    fireEvent.press(screen.getByRole('button', { name: 'Avisos', disabled: true }))
    expect(haptics.impact).not.toHaveBeenCalled()
    expect(press).not.toHaveBeenCalled()
  })
})

const press = jest.fn()
