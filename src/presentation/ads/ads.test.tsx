import { act, fireEvent, render, screen } from '@testing-library/react-native'
import * as mockToolkit from 'react-native'
import { decideOnAds } from '@/application/ads/decideOnAds'
import { consentService } from '@/infrastructure/services/ads/consentService'
import { adConsent } from '@/platform/adConsent'
import { placeInWindow } from '../../../test/placeInWindow'
import { renderInApp } from '../../../test/renderInApp'
import { AdBox } from './AdBox'
import { AdConsentBanner } from './AdConsentBanner'
import { adBoxStyles } from './adBoxStyles'
import { AdsErrorBoundary } from './AdsErrorBoundary'
import { FluidStickyBanner } from './FluidStickyBanner'

const mockInfo = { status: 'UNKNOWN', isConsentFormAvailable: false }
jest.mock('@/platform/ads/library', () => ({
  loadAdsLibrary: () => ({
    GAMBannerAd: ({ unitId, onAdFailedToLoad }: { unitId: string; onAdFailedToLoad: () => void }) => (
      <mockToolkit.Text onPress={onAdFailedToLoad}>{unitId}</mockToolkit.Text>
    ),
    AdsConsent: { requestInfoUpdate: async () => mockInfo, getConsentInfo: async () => mockInfo },
    AdsConsentDebugGeography: {},
  }),
}))

const ad = () => screen.queryByText(/rivavidaduv_ive/)
/** As the ads library words it. */
const fail = (name: string) => {
  const code = `googleMobileAds/error-code-${name}`
  fireEvent.press(ad()!, Object.assign(new Error(`[${code}] The ad request was unsuccessful.`), { code }))
}
const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms))

beforeEach(async () => {
  void consentService.initialize()
  await wait(1000)
})

it('a box asks three more times when the server had no ad, and then closes its room below the screen', async () => {
  renderInApp(<AdBox visible location="secciones" position={4} seccion="deportes" />)
  await wait(0)
  expect(ad()).toHaveTextContent(/responsive_portada_box_4$/)
  for (const ms of [300, 600, 900]) {
    fail('no-fill')
    expect(ad()).toBeNull()
    await wait(ms)
    expect(ad()).not.toBeNull()
  }
  fail('no-fill')
  const rooms = () => screen.UNSAFE_queryAllByProps({ style: adBoxStyles.room })
  placeInWindow(500, 274)
  await wait(5000)
  expect(ad()).toBeNull()
  expect(rooms()).not.toHaveLength(0)
  placeInWindow(5000, 274)
  await wait(500)
  expect(rooms()).toHaveLength(0)
})

it('an ad that cannot be drawn leaves its room, and is drawn with the next page', () => {
  jest.spyOn(console, 'error').mockImplementation()
  let isBroken = true
  const Ad = () => {
    if (isBroken) throw new Error('broken')
    return <mockToolkit.Text>Anuncio</mockToolkit.Text>
  }
  const page = () => (
    <AdsErrorBoundary fallback={<mockToolkit.Text>Hueco</mockToolkit.Text>}>
      <Ad />
    </AdsErrorBoundary>
  )
  render(page())
  expect(screen.getByText('Hueco')).toBeOnTheScreen()
  isBroken = false
  screen.rerender(page())
  expect(screen.getByText('Anuncio')).toBeOnTheScreen()
})

it('a sticky banner waits longer each time the network fails, and says so in the end', async () => {
  render(<FluidStickyBanner visible controlledPosition="top" topOffset={0} />)
  await wait(0)
  for (const ms of [2000, 4000, 8000]) {
    fail('network-error')
    await wait(ms - 1)
    expect(ad()).toBeNull()
    await wait(1)
    expect(ad()).not.toBeNull()
  }
  fail('network-error')
  expect(screen.getByText('Error de conexión')).toBeOnTheScreen()
})

it('whoever has decided, here or in the settings, is not asked again, whatever the consent platform answers', async () => {
  jest.spyOn(adConsent, 'getInfo').mockResolvedValue({ status: 'REQUIRED', isConsentFormAvailable: false })
  renderInApp(<AdConsentBanner visible />)
  expect(screen.getByText('Aceptar todo')).toBeOnTheScreen()
  await act(() => decideOnAds(false))
  await wait(1000)
  expect(consentService.getState().status?.cookiesAccepted).toBe(false)
  expect(screen.queryByText('Aceptar todo')).toBeNull()
})
