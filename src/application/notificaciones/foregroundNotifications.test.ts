import { useNotificationPreferencesStore } from './useNotificationPreferencesStore'
import { handleNotification } from './foregroundNotifications'

jest.mock('@/platform/keyValue', () => ({ keyValue: { getItem: async () => null, setItem: async () => {} } }))

const isShown = async (title?: string) => {
  const decision = await handleNotification({ request: { content: { title } } })
  const [first, ...others] = Object.values(decision)
  expect(others).toEqual([first, first, first])
  return first
}

it('shows nothing until the reader wants notifications', async () => {
  expect(await isShown('Última hora')).toBe(false)
})

it.each([
  ['Más Noticias', false],
  ['MAS NOTICIAS de hoy', false],
  ['Noticias', false],
  ['Cultura', true],
  ['¡!', true],
  [undefined, true],
])('with "más-noticias" muted, "%s" is shown: %s', async (title, shown) => {
  useNotificationPreferencesStore.setState({
    masterEnabled: true,
    sectionPreferences: { 'más-noticias': false, '': false, cultura: true },
  })
  expect(await isShown(title)).toBe(shown)
})
