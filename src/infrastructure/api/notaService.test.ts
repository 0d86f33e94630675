import { makeNotaDetail, makeStory } from '../../../test/makeStory'
import { fetchNotaDetail, NotaDetailError } from './notaService'

const request = jest.spyOn(globalThis, 'fetch')
jest.spyOn(console, 'error').mockImplementation()
beforeEach(() =>
  request.mockReset().mockImplementation(async () => Response.json([makeStory(), makeStory({ _id: 'B' })])),
)

const STORIES = 'https://cache.trevandal.test/stories?website=ruredezevuv'

it.each([
  [{ id: 'ABC', urlPath: '/nacion/tren' }, '&uid=anonimo&ppid=&_id=ABC'],
  [{ id: 'ABC', fromNotification: true, userUuid: 'u 1', userPPID: 'p' }, '&uid=u+1&ppid=p&_id=ABC&notificacion=true'],
  [{ urlPath: 'nacion/año nuevo' }, '&uid=anonimo&ppid=&website_url=/nacion/a%C3%B1o%20nuevo/'],
  [{ urlPath: '/nacion/a%C3%B1o/' }, '&uid=anonimo&ppid=&website_url=/nacion/a%C3%B1o/'],
])('asks for %j', async (asked, query) => {
  await expect(fetchNotaDetail(asked)).resolves.toMatchObject({ nota: makeNotaDetail(), status: 200 })
  expect(request.mock.calls[0]?.[0]).toBe(STORIES + query)
})

it.each([
  ['a missing article', () => new Response('', { status: 404, statusText: 'Not Found' }), 'API 404: Not Found', 404],
  ['an empty answer', () => Response.json([]), 'No content found in API response', 200],
])('tells %s with its status', async (_, answer, message, status) => {
  request.mockImplementation(async () => answer())
  const error = await fetchNotaDetail({ id: 'ABC' }).catch((reason) => reason)
  expect(error).toBeInstanceOf(NotaDetailError)
  expect(error).toMatchObject({ message, status })
})

it('passes a lost connection on as it is, and asks nothing without an address', async () => {
  request.mockRejectedValue(new TypeError('Network request failed'))
  await expect(fetchNotaDetail({ id: 'ABC' })).rejects.toThrow('Network request failed')
  request.mockClear()
  await expect(fetchNotaDetail({ urlPath: 'https://otro.test/x' })).rejects.toThrow('requires id or valid urlPath')
  expect(request).not.toHaveBeenCalled()
})
