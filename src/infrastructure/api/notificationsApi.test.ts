import { registerPushTokenWithBackend, updateNotificationPreferences } from './notificationsApi'

const request = jest.spyOn(globalThis, 'fetch')
jest.spyOn(console, 'error').mockImplementation()

const LECTORA = ['lectora-1', 'ppid-1', 'registrado'] as const
const bodies = () => request.mock.calls.map(([, init]) => JSON.parse(String(init?.body)))

beforeEach(() => {
  jest.useFakeTimers()
  request.mockReset()
})

const reply = (status: number, body = '{"ok":true}') => new Response(body, { status })

it.each([
  ['comes back after two bad moments', [reply(503), reply(503), reply(200)], { success: true, attempts: 3 }],
  ['gives up after three', [reply(503), reply(429), reply(500)], { success: false, attempts: 3 }],
  ['takes a refusal for an answer', [reply(400)], { success: false, attempts: 1 }],
  ['does not take a web page for one', [reply(200, '<p>')], { success: false, attempts: 1 }],
])('registers a device: %s', async (_, replies, result) => {
  replies.forEach((one) => request.mockResolvedValueOnce(one))
  const registration = registerPushTokenWithBackend('token-1', ...LECTORA)
  await jest.advanceTimersByTimeAsync(7000)
  expect(await registration).toMatchObject(result)
  expect(request).toHaveBeenCalledTimes(replies.length)
})

it.each([
  [{ nacion: true, mundo: true }, true, []],
  [{ economia: true, mxm: true, mundo: false }, true, ['cartera', 'minuto-x-minuto']],
  [{}, true, []],
  // An empty list means every section.
  [{ nacion: false }, false, []],
])('tells the wish %j as masterEnabled %s and %j', async (sections, masterEnabled, sent) => {
  request.mockResolvedValue(reply(200))
  await updateNotificationPreferences({ masterEnabled: true, sections }, ...LECTORA)
  expect(bodies()).toEqual([
    expect.objectContaining({ uid: 'lectora-1', tipousuario: 'Registrado', masterEnabled, sections: sent }),
  ])
  expect(bodies()[0]).not.toHaveProperty('id')
})
