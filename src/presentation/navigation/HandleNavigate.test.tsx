import { StackActions } from '@react-navigation/native'
import type { InterstitialContext } from '@/domain/entities/interstitial'
import { InterstitialManager } from '@/infrastructure/services/ads/InterstitialManager'
import { navigationService } from '@/infrastructure/services/navigation/NavigationService'
import { handleNavigate } from './HandleNavigate'

const attempt = jest.spyOn(InterstitialManager.getInstance(), 'showInterstitial')
const navigation = { navigate: jest.fn(), dispatch: jest.fn() }
const setActiveSection = jest.fn()

const settled = () => new Promise((resolve) => setTimeout(resolve))
const move = async (target: string, params?: unknown) => {
  handleNavigate(target, navigation, params, setActiveSection)
  await settled()
}

beforeEach(() => jest.clearAllMocks())

it.each<[target: string, given: unknown, screen: string, params: unknown, section?: string]>([
  ['Home', { a: 1 }, 'Home', undefined, 'Home'],
  ['home', { a: 1 }, 'Home', { a: 1 }, 'Home'],
  ['olvide-contraseña', undefined, 'ForgotPassword', undefined, 'ForgotPassword'],
  ['NotaA', { urlPath: '/mundo/a/' }, 'NotaA', { urlPath: '/mundo/a/' }, undefined],
  ['/deportes/', undefined, 'Seccion', { section: 'deportes' }, 'deportes'],
  ['Deportes', undefined, 'Seccion', { section: 'Deportes' }, 'Deportes'],
  ['deportes', { tag: 'x' }, 'Seccion', { section: 'deportes', tag: 'x' }, 'deportes'],
  [
    '/estados/puebla',
    { isSearch: true, a: 1 },
    'Seccion',
    { section: 'estados/puebla', isSearch: true },
    'estados/puebla',
  ],
  ['jacarandas', undefined, 'Seccion', { section: 'jacarandas' }, 'jacarandas'],
  ['jacarandas/', undefined, 'Seccion', { section: 'jacarandas' }, 'jacarandas'],
  ['jacarandas/moradas', undefined, 'Home', undefined, 'Home'],
])('"%s" with %j opens %s with %j', async (target, given, screen, params, section) => {
  await move(target, given)
  // An ordinary move returns to a screen that is already open.
  expect(navigation.navigate.mock.calls).toEqual([[screen, params, { pop: true }]])
  expect(setActiveSection.mock.calls).toEqual(section === undefined ? [] : [[section]])
})

it('stays put without the parameters that the screen needs', async () => {
  await move('ColumnistaScreen', {})
  expect(navigation.navigate).not.toHaveBeenCalled()
  expect(setActiveSection).toHaveBeenCalledWith('ColumnistaScreen')
})

it('puts a second article on top when asked to', async () => {
  const article = { id: 'NOTA1', __navigationAction: 'push' }
  await move('NotaA', article)
  expect(navigation.dispatch).toHaveBeenCalledWith(StackActions.push('NotaA', { id: 'NOTA1' }))

  handleNavigate('NotaA', { navigate: navigation.navigate }, article)
  await settled()
  expect(navigation.navigate).toHaveBeenCalledWith('NotaA', { id: 'NOTA1' }, { pop: true })
})

it('moves only once the ad attempt has settled, also when it failed', async () => {
  let fail!: (error: Error) => void
  attempt.mockReturnValueOnce(new Promise((_, reject) => (fail = reject)))
  await move('Impreso')
  expect(navigation.navigate).not.toHaveBeenCalled()
  fail(new Error('no ad'))
  await settled()
  expect(navigation.navigate).toHaveBeenCalled()
})

it('leaves the reader where a notification or a link has led them during the ad', async () => {
  attempt.mockImplementationOnce(async () => {
    navigationService.uncover()
    return { success: true, reason: 'displayed' }
  })
  await move('NotaA', { id: 'NOTA1' })
  expect(navigation.navigate).not.toHaveBeenCalled()
})

it('nor does what a notification closes on its way lead them elsewhere', async () => {
  const uncover = () => handleNavigate('Home', navigation)
  navigationService.setNavigationRef({ current: null }, { find: () => undefined, all: () => [], uncover })
  navigationService.uncover()
  await settled()
  expect(navigation.navigate).not.toHaveBeenCalled()
})

it('leads home at once from a place that is switched off', () => {
  handleNavigate('hemeroteca', navigation, undefined, setActiveSection)
  expect(navigation.navigate).toHaveBeenCalledWith('Home', undefined, { pop: true })
  expect(setActiveSection).toHaveBeenCalledWith('Home')
  expect(attempt).not.toHaveBeenCalled()
})

it('tells the ads where the reader is and goes', async () => {
  const nested = {
    index: 0,
    routes: [
      { name: 'Seccion', key: 'b' },
      { name: 'Impreso', key: 'c' },
    ],
  }
  const getState = () => ({ routes: [{ name: 'Home' }, { name: 'Tabs', state: nested }] })
  handleNavigate('nota', { ...navigation, getState }, { id: 'NOTA1', __navigationAction: 'push' })

  const [trigger, context] = attempt.mock.calls[0]!
  expect(trigger).toBe('section_to_nota')
  expect(context).toMatchObject<Partial<InterstitialContext>>({
    fromScreen: 'Seccion',
    toScreen: 'NotaA',
    navigationMethod: 'navigate',
    articleId: 'NOTA1',
    articleType: 'nota',
    metadata: { url: 'nota', routeConfigScreen: 'NotaA', navigationAction: 'push' },
  })
})
