import * as Linking from 'expo-linking'
import { openUrl } from '.'

jest.mock('expo-linking', () => ({ openURL: jest.fn() }))

const withPage =
  'intent://send?text=a%3Db#Intent;package=com.otra;scheme=whatsapp;S.browser_fallback_url=https%3A%2F%2Fotro.test%2Fa%3Fb%3Dc;end'

it.each([
  ['tel:+525512345678', ['tel:+525512345678']],
  [withPage, ['whatsapp://send?text=a%3Db', 'https://otro.test/a?b=c']],
])('tries for %s what it stands for', async (url, tried) => {
  const open = jest.mocked(Linking.openURL).mockReset().mockRejectedValue(new Error('No app'))
  await expect(openUrl.open(url)).rejects.toThrow('No app')
  expect(open.mock.calls.flat()).toEqual(tried)
})
