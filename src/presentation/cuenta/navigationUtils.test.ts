import { goBack, navigateToRootTab, resetToScreen } from './navigationUtils'

it('moves the outermost navigator, back to a place that lies below', () => {
  const [outer, inner, screen] = [jest.fn(), jest.fn(), jest.fn()]
  const navigator = { navigate: inner, getParent: () => ({ navigate: outer, getParent: () => undefined }) }
  const navigation = { navigate: screen, getParent: () => navigator }

  navigateToRootTab(navigation, 'MiCuenta')
  navigateToRootTab(navigation, 'Home', { nestedScreen: 'HomeMain' })
  navigateToRootTab(navigation, 'Home', { params: { seccion: 'puebla' } })
  expect(outer.mock.calls).toEqual([
    ['MiCuenta', undefined, { pop: true }],
    ['Home', { screen: 'HomeMain' }, { pop: true }],
    ['Home', { seccion: 'puebla' }, { pop: true }],
  ])
  expect([inner, screen].flatMap(({ mock }) => mock.calls)).toEqual([])
})

it('does nothing where a handle offers no way back, or has none left', () => {
  const back = jest.fn()
  goBack({ navigate: jest.fn(), canGoBack: () => false, goBack: back })
  goBack({ navigate: jest.fn() })
  resetToScreen({ navigate: jest.fn() }, 'Home')
  expect(back).not.toHaveBeenCalled()
})
