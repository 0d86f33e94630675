import { appConfig } from '@/platform/appConfig'
import { createClient } from './client'

const request = jest.spyOn(globalThis, 'fetch')
const sent = () => request.mock.calls.map(([url, init]) => [url, new Headers(init?.headers).get('authorization')])

beforeEach(() => {
  request.mockReset()
  appConfig.settings.API_BASE_AUDIO = 'https://audio.test/'
})

it('exchanges a refused token once and repeats the request once', async () => {
  const tokens = ['old', 'new']
  const token = { get: async () => tokens[0]!, drop: async () => void tokens.shift() }
  const client = createClient({ base: 'API_BASE_AUDIO', root: '/api', token })
  request.mockResolvedValueOnce(new Response('', { status: 401 })).mockResolvedValueOnce(Response.json([1]))
  expect(await client.read('/list', { query: { site: 'a b', page: undefined } })).toEqual([1])
  expect(sent()).toEqual([
    ['https://audio.test/api/list?site=a%20b', 'Bearer old'],
    ['https://audio.test/api/list?site=a%20b', 'Bearer new'],
  ])

  tokens.push('newer')
  request.mockResolvedValue(new Response('', { status: 403 }))
  await expect(client.read('/list')).rejects.toMatchObject({ status: 403 })
  expect(request).toHaveBeenCalledTimes(4)
})

it('sends nothing without an address, and words an unreadable reply for the reader', async () => {
  const client = createClient({ base: 'API_BASE_AUDIO' })
  request.mockImplementation(async () => new Response('<html>', { status: 200 }))
  await expect(client.read('/list')).rejects.toThrow('Respuesta inválida del servidor')
  appConfig.settings.API_BASE_AUDIO = ''
  await expect(client.read('/list')).rejects.toThrow('not configured')
  expect(request).toHaveBeenCalledTimes(1)
})
