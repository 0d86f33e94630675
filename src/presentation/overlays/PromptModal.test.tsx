import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { DeviceEventEmitter } from 'react-native'
import { ModalManager } from '@/application/overlays/modalManager'
import { PromptModal } from './PromptModal'

function ask() {
  const manager = new ModalManager()
  const confirmLogout = jest.fn()
  manager.openPrompt({ type: 'session.logoutConfirm', handlers: { confirmLogout } })
  const onRequestClose = jest.fn()
  render(<PromptModal visible prompt={manager.getSnapshot().prompts[0]!} onRequestClose={onRequestClose} />)
  return { confirmLogout, onRequestClose }
}

it('answers with its buttons', () => {
  const { confirmLogout } = ask()
  expect(screen.getByText('¿Estás seguro de que deseas cerrar sesión?')).toBeOnTheScreen()
  fireEvent.press(screen.getByRole('button', { name: 'Cerrar sesión' }))
  expect(confirmLogout).toHaveBeenCalled()
})

it.each([
  ['a tap beside the card', () => fireEvent(screen.getByTestId('prompt-backdrop'), 'responderRelease')],
  ['the back key', () => act(() => DeviceEventEmitter.emit('hardwareBackPress'))],
])('%s leaves it without an answer', (_, leave) => {
  const { confirmLogout, onRequestClose } = ask()
  leave()
  expect(onRequestClose).toHaveBeenCalled()
  expect(confirmLogout).not.toHaveBeenCalled()
})
