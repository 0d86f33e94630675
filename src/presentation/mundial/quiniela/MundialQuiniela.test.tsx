import { act, fireEvent, screen } from '@testing-library/react-native'
import { renderInApp } from '../../../../test/renderInApp'
import { GROUP_LETTERS } from '@/application/mundial/quiniela/picks'
import { useQuinielaStore as store } from '@/application/mundial/quiniela/useQuinielaStore'
import { useMundialLiveStore } from '@/application/mundial/useMundialLiveStore'
import { mundialApiService } from '@/infrastructure/api/mundialApiService'
import { quinielaApiService as service } from '@/infrastructure/api/quinielaApiService'
import { dialog } from '@/platform/dialog'
import { DEV_QUINIELA_GROUP_PREDICTIONS as PICKS, DEV_QUINIELA_STANDINGS as STANDINGS } from '../dev/devQuiniela'
import MundialQuiniela from './MundialQuiniela'

const standings = jest.spyOn(mundialApiService, 'getStandings')
const saved = jest.spyOn(service, 'fetchAllGroupPredictions')
const save = jest.spyOn(service, 'saveGroupPredictions')
const pools = jest.spyOn(service, 'getMyPools')
const alert = jest.spyOn(dialog, 'alert')
jest.spyOn(service, 'createSession').mockResolvedValue('token')
jest.spyOn(service, 'fetchPoolGroupPredictions').mockResolvedValue({ groups: [], submitted: false })
jest.spyOn(console, 'error').mockImplementation(() => {})

const POOL = {
  id: 'p1',
  slug: 'los-primos-x7',
  name: 'Los Primos',
  code: 'X7K2',
  ownerId: 'u1',
  currentMembers: 1,
  maxMembers: 8,
  minMembers: 5,
  role: 'creator' as const,
}
const reader = { id: 'u1', tipoUsuario: 'registrado', accessToken: 'acceso' } as const

const settle = (seconds = 1) => act(() => jest.advanceTimersByTimeAsync(seconds * 1000))
const press = async (name: string) => {
  fireEvent.press(screen.getByRole('button', { name }))
  await settle()
}
const place = (name: string) => screen.getByRole('button', { name: `Posición ${name}` })

async function open(user: typeof reader | undefined) {
  const app = renderInApp(MundialQuiniela, { name: 'MundialHub', user })
  await settle()
  return app
}

function hold(picks = PICKS) {
  saved.mockResolvedValue({ global: picks, globalSubmitted: true, byPool: {}, byPoolSubmitted: {} })
}

beforeEach(() => {
  jest.setSystemTime(new Date('2026-06-11T20:10:00Z'))
  store.setState(store.getInitialState(), true)
  useMundialLiveStore.setState({ standings: [] })
  standings.mockReset().mockResolvedValue(STANDINGS)
  save.mockReset().mockResolvedValue()
  pools.mockReset().mockResolvedValue([])
  alert.mockReset()
  hold([])
})

it('asks who has no session to log in, whatever becomes of the tables', async () => {
  standings.mockReturnValue(new Promise(() => {}))
  const app = await open(undefined)
  await press('Iniciar Sesión')
  expect(app.place().name).toBe('LoginScreen')
  expect(saved).not.toHaveBeenCalled()
})

it('says that the groups did not arrive, and fetches them when asked', async () => {
  standings.mockRejectedValue(new Error('getStandings → 500'))
  await open(reader)
  await settle(30)
  expect(screen.getByText(/No pudimos cargar los grupos\./)).toBeOnTheScreen()
  standings.mockResolvedValue(STANDINGS)
  await press('Intentar de nuevo')
  expect(screen.getByText('Competencia Global')).toBeOnTheScreen()
})

it('gives a team one place and a place one team', async () => {
  hold(PICKS.filter(({ group }) => group !== 'A'))
  await open(reader)
  await press('Editar predicciones')
  await press('Posición 1° Mexico')
  await press('Posición 1° Brazil')
  expect(place('1° Mexico')).not.toBeSelected()
  await press('Posición 2° Brazil')
  expect(place('1° Brazil')).not.toBeSelected()
  expect(place('2° Brazil')).toBeSelected()
  await press('Posición 2° Brazil')
  expect(place('2° Brazil')).not.toBeSelected()
  expect(screen.getByText('Completa todos los grupos (11/12)')).toBeOnTheScreen()
})

it('saves changed picks, and keeps them open to change until that is done', async () => {
  hold()
  await open(reader)
  await press('Editar predicciones')
  await press('Posición 1° France')
  await press('Posición 2° Mexico')
  screen.unmount()
  await open(reader)
  save.mockRejectedValueOnce(new Error('saveGroupPredictions → 500'))
  await press('Guardar cambios')
  expect(alert).toHaveBeenCalledWith('Error', 'No se pudo guardar. Intenta de nuevo.')
  await press('Guardar cambios')
  expect(save.mock.lastCall![1][0]).toEqual({ group: 'A', first: 'FRA', second: 'MEX', third: 'BRA' })
  expect(screen.getByText('✏️ Editar predicciones')).toBeOnTheScreen()
  expect(place('1° Mexico')).toBeDisabled()
})

it('does not advise another try to who saves after the lock', async () => {
  hold()
  await open(reader)
  await press('Editar predicciones')
  jest.setSystemTime(new Date('2026-06-11T22:00:00Z'))
  save.mockRejectedValue(new Error('saveGroupPredictions → 409'))
  await press('Guardar cambios')
  expect(alert.mock.calls).toEqual([['Predicciones cerradas', expect.stringContaining('antes del cierre')]])
})

it('says when the saved picks did not arrive, and keeps those made meanwhile', async () => {
  saved.mockRejectedValueOnce(new Error('fetchAllGroupPredictions → 500'))
  await open(reader)
  await press('Posición 1° France')
  expect(screen.getByText('No pudimos cargar tus predicciones guardadas.')).toBeOnTheScreen()
  hold()
  await press('Reintentar actualización')
  expect(place('1° France')).toBeSelected()
  expect(screen.getByText('Completa todos los grupos (11/12)')).toBeOnTheScreen()
})

it('does not take pools that did not arrive for none', async () => {
  pools.mockRejectedValue(new Error('getMyPools → 500'))
  await open(reader)
  fireEvent.press(screen.getByText('Compite con Amigos'))
  await settle()
  expect(screen.getByText('No pudimos cargar tus quinielas.')).toBeOnTheScreen()
  expect(screen.queryByText('No participas en ninguna quiniela aún.')).toBeNull()
  pools.mockResolvedValue([POOL])
  await press('Intentar de nuevo')
  expect(screen.getByText('MIS QUINIELAS (1)')).toBeOnTheScreen()
  expect(screen.queryByText(/No pudimos/)).toBeNull()
})

it('closes the picks at the lock, shows those that were saved, and leaves the pools open', async () => {
  hold()
  pools.mockResolvedValue([POOL])
  await open(reader)
  await press('Editar predicciones')
  await press('Posición 1° France')
  act(() => PICKS.forEach((pick) => store.getState().upsertPoolGroupPrediction('p1', pick)))
  screen.unmount()

  jest.setSystemTime(new Date('2026-06-11T22:00:00Z'))
  await open(reader)
  expect(screen.getByText('🔒 Predicciones cerradas')).toBeOnTheScreen()
  expect(place('1° Mexico')).toBeSelected()
  expect(screen.getByText(/Los cambios que no guardaste/)).toBeOnTheScreen()
  fireEvent.press(screen.getByText('Compite con Amigos'))
  await press('Ver/hacer predicciones')
  expect(place('1° Mexico')).not.toBeSelected()
  expect(screen.getByText(/Los cambios que no guardaste/)).toBeOnTheScreen()
  expect(place('1° Mexico')).toBeDisabled()
  expect(screen.queryByText(/Guardar|Completa|Editar/)).toBeNull()
  expect(screen.getByText('Eliminar')).toBeOnTheScreen()
})

it('makes a pool, keeps its picks apart, and deletes it once the reader is sure', async () => {
  const create = jest.spyOn(service, 'createPool').mockResolvedValue(POOL)
  const remove = jest.spyOn(service, 'deletePool').mockResolvedValue()
  await open(reader)
  fireEvent.press(screen.getByText('Compite con Amigos'))
  fireEvent.changeText(screen.getByLabelText('Nombre de la quiniela'), 'Los ¡Primos! ñ')
  fireEvent.changeText(screen.getByLabelText('Máximo de participantes'), '16')
  expect(screen.getByText('El número de participantes debe estar entre 3 y 15.')).toBeOnTheScreen()
  expect(screen.getByRole('button', { name: 'Crear quiniela' })).toBeDisabled()
  fireEvent.changeText(screen.getByLabelText('Máximo de participantes'), '08')
  await press('Crear quiniela')
  expect(create).toHaveBeenCalledWith('token', 'Los Primos', 8)
  expect(screen.getByText('1 participante / 8 máx.')).toBeOnTheScreen()

  await press('Ver/hacer predicciones')
  act(() => PICKS.forEach((pick) => store.getState().upsertPoolGroupPrediction('p1', pick)))
  await press('Guardar predicciones para esta quiniela')
  expect(save.mock.lastCall!.slice(1, 3)).toEqual([PICKS, 'p1'])
  expect(store.getState().groupPredictions).toEqual([])
  expect(screen.getByText('✏️ Editar predicciones')).toBeOnTheScreen()

  await press('Eliminar quiniela Los Primos')
  expect(remove).not.toHaveBeenCalled()
  alert.mock.lastCall![2]![1]!.onPress!()
  await settle()
  expect(screen.getByText('No participas en ninguna quiniela aún.')).toBeOnTheScreen()
  expect(screen.queryByText(/Compartir/)).toBeNull()
})

it('joins by any link that names a pool, and at three pools offers no more', async () => {
  pools.mockResolvedValue(GROUP_LETTERS.slice(0, 2).map((id) => ({ ...POOL, id })))
  const join = jest.spyOn(service, 'joinPoolBySlug').mockRejectedValueOnce(new Error('404')).mockResolvedValue(POOL)
  await open(reader)
  fireEvent.press(screen.getByText('Compite con Amigos'))
  const field = screen.getByLabelText('Enlace de invitación')
  fireEvent.changeText(field, 'los-primos-x7')
  expect(screen.getByRole('button', { name: 'Unirse a la quiniela' })).toBeDisabled()
  fireEvent.changeText(field, 'Te invito a mi quiniela. Entra aquí: https://otro.test/?poolSlug=los-primos-x7 ')
  await press('Unirse a la quiniela')
  expect(alert).toHaveBeenCalledWith('Error', 'Enlace inválido o quiniela no encontrada.')
  await press('Unirse a la quiniela')
  expect(join).toHaveBeenLastCalledWith('token', 'los-primos-x7')
  expect(screen.getByText(/Alcanzaste el límite de 3 quinielas/)).toBeOnTheScreen()
})
