import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { useUserProfileStore } from '@/application/cuenta/useUserProfileStore'
import { useUserTypeStore } from '@/application/cuenta/useUserTypeStore'
import { dialog } from '@/platform/dialog'
import { openUrl } from '@/platform/openUrl'
import { Picture } from '@/platform/picture'
import { renderInApp } from '../../../test/renderInApp'
import { cleanDescription } from './cleanDescription'
import ClubPerfilScreen from './ClubPerfilScreen'
import { ClubRuRedezevuvScreen } from './ClubRuRedezevuvScreen'
import DetalleBeneficioScreen from './DetalleBeneficioScreen'
import { TarjetaClub } from './TarjetaClub'
import { filterBenefits } from './useClubSearch'

jest.mock('@/platform/secureStore', () => ({
  secureStore: { getItem: async () => null, setItem: async () => {}, deleteItem: async () => {} },
}))
jest.spyOn(console, 'error').mockImplementation()

const request = jest.spyOn(globalThis, 'fetch')
const alert = jest.spyOn(dialog, 'alert').mockImplementation()

const pass = () => act(() => jest.advanceTimersByTimeAsync(3000))
const press = (name: string) => {
  fireEvent.press(screen.getByRole('button', { name }))
  return pass()
}

it.each([
  ['<p></p>\n<p class="a">&nbsp;</p><p><br/></p><span></span> <span></span>', '<p></p>'],
  ['<span></span><span> </span>', ''],
  ['<FONT color="red">Hoy</FONT><p> </p>', '<span>Hoy</span><p> </p>'],
])('cleans %s', (html, clean) => expect(cleanDescription(html)).toBe(clean))

it('finds a benefit by its brand or its text, accents as typed', () => {
  const benefits = ['Café Luna', 'Teatro'].map((marca, i) => ({
    id: String(i),
    marca,
    beneficio: 'Postre al 2x1',
    logomarca: '',
    imagen: '',
    descuento: '',
  }))
  expect([' ', 'luna', 'POSTRE', 'cafe'].map((query) => filterBenefits(benefits, query).length)).toEqual([2, 1, 2, 0])
})

it.each([
  ['Error al cargar contenido', async () => Response.json({}, { status: 500 })],
  ['Sin conexión a internet', () => Promise.reject(new TypeError('Network request failed'))],
])('says "%s" when the catalogue is missing for that reason', async (title, answer) => {
  request.mockImplementation(answer)
  renderInApp(ClubRuRedezevuvScreen, { name: 'ClubRuRedezevuvScreen' })
  await pass()
  expect(screen.getByRole('header', { name: title })).toBeVisible()
})

it('draws a code that the toolkit cannot read as the app’s other pictures', () => {
  render(<TarjetaClub qrUri="https://club.trevandal.test/qr.svg" />)
  fireEvent(screen.getByLabelText('Código QR de membresía Club'), 'error')
  expect(screen.UNSAFE_getByType(Picture).props.source).toBe('https://club.trevandal.test/qr.svg')
})

describe('a benefit', () => {
  const detail = {
    id: 12,
    marca: 'Café Luna',
    beneficio: 'Postre',
    description: '<p>Hoy</p>',
    has_promo_code: true,
    has_reservation: true,
  }
  let coupon: () => Response

  beforeEach(() => {
    request.mockClear()
    coupon = () => Response.json({ data: { coupon_code: 'TREVA-2026' } })
    request.mockImplementation(async (url) => {
      const path = String(url)
      if (path.endsWith('/coupon')) return coupon()
      return Response.json({ data: path.endsWith('/12') ? detail : [] })
    })
  })

  const open = (user?: object) =>
    renderInApp(DetalleBeneficioScreen, { name: 'DetalleBeneficioScreen', params: { benefitId: 12 }, user })

  it('comes by itself when the connection is back, and is booked on the website of the club', async () => {
    request.mockRejectedValueOnce(new TypeError('Network request failed'))
    const { setOnline } = open()
    await pass()
    expect(screen.getByText('No se pudo cargar el beneficio. Intenta de nuevo.')).toBeVisible()
    setOnline(false)
    setOnline(true)
    await pass()
    const openOutside = jest.spyOn(openUrl, 'open').mockResolvedValue()
    await press('Reservación web')
    expect(openOutside).toHaveBeenCalledWith('https://club.trevandal.test')
  })

  it.each([
    ['an error', () => Response.json({}, { status: 500 })],
    ['nothing', () => Response.json({ data: null })],
  ])('says when the club answers with %s instead of a code', async (_what, answer) => {
    coupon = answer
    open({ accessToken: 'acceso' })
    await pass()
    await press('Ver código promocional')
    expect(screen.getByText('No se pudo obtener el código promocional. Intenta de nuevo.')).toBeVisible()
  })

  it('shows the code once it is there', async () => {
    open({ accessToken: 'acceso' })
    await pass()
    await press('Ver código promocional')
    expect(screen.getByText('TREVA-2026')).toBeVisible()
  })

  it('asks for no code of a reader who has gone', async () => {
    open({ accessToken: 'acceso' })
    await pass()
    await press('Ver código promocional')
    request.mockClear()
    await act(() => useUserTypeStore.getState().logout())
    await pass()
    expect(screen.getByText('Inicia sesión para ver tu código.')).toBeVisible()
    expect(request.mock.calls.some(([url]) => String(url).endsWith('/coupon'))).toBe(false)
  })

  it('invites everybody else to log in', async () => {
    const { place } = open()
    await pass()
    await press('Ver código promocional')
    await press('Iniciar sesión')
    expect(place().name).toBe('LoginScreen')
    expect(request.mock.calls.some(([url]) => String(url).endsWith('/coupon'))).toBe(false)
  })
})

it('does not erase the phone and city that it never saw', async () => {
  request.mockImplementation(async () => Response.json({}, { status: 500 }))
  const update = jest.fn(async () => ({ success: true, message: '' }))
  renderInApp(ClubPerfilScreen, { name: 'ClubPerfilScreen', user: { id: 'u-1', nombre: 'Julia', apellido: 'Sol' } })
  act(() => useUserProfileStore.setState({ updateProfile: update }))
  await pass()
  await press('Editar')
  expect(screen.queryByRole('button', { name: 'GUARDAR CAMBIOS' })).toBeNull()
  fireEvent.changeText(screen.getByLabelText('Nombre'), 'Juliana ')
  await press('GUARDAR CAMBIOS')
  await act(async () => alert.mock.lastCall?.[2]?.[1]?.onPress?.())
  expect(update).toHaveBeenCalledWith('u-1', { firstName: 'Juliana', lastName: 'Sol' })
})

it('gives the next reader none of the names that were still being saved', async () => {
  renderInApp(ClubPerfilScreen, { name: 'ClubPerfilScreen', user: { id: 'u-1', nombre: 'Julia', apellido: 'Sol' } })
  const next = { ...useUserTypeStore.getState().usuario!, id: 'u-2', nombre: 'Lucía' }
  const updated: string[] = []
  request.mockImplementation(async (url) => {
    if (!String(url).includes('/user/update/')) return Response.json({}, { status: 500 })
    updated.push(String(url))
    await useUserTypeStore.getState().logout()
    useUserTypeStore.setState({ usuario: next, userType: 'registrado' })
    return Response.json({ code: 1 })
  })
  act(() => useUserProfileStore.setState(useUserProfileStore.getInitialState()))
  await pass()
  await press('Editar')
  fireEvent.changeText(screen.getByLabelText('Nombre'), 'Juliana')
  await press('GUARDAR CAMBIOS')
  await act(async () => alert.mock.lastCall?.[2]?.[1]?.onPress?.())
  await pass()
  expect(updated).toEqual([expect.stringContaining('u-1')])
  expect(useUserTypeStore.getState().usuario).toMatchObject({ nombre: 'Lucía' })
})
