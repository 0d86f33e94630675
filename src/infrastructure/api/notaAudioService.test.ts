import { fetchAllAudios, fetchAudioById, fetchAudiosBySection } from './notaAudioService'

jest.spyOn(console, 'error').mockImplementation()
const request = jest.spyOn(globalThis, 'fetch')
const audio = { idarticulo: 'A', urlaudio: '/a.mp3' }

it.each([
  [
    'of a section',
    () => fetchAudiosBySection('deportes', 20),
    '/audios?site=ruredezevuv&section=%2Fdeportes&offset=20&limit=10',
  ],
  ['of the whole newspaper', () => fetchAllAudios(20, 5), '/audios?site=ruredezevuv&offset=20&limit=5'],
  ['of one article', () => fetchAudioById('A'), '/audio/site/ruredezevuv/id/A'],
])('asks for the sound %s, and passes on why it does not come', async (_what, ask, address) => {
  request.mockResolvedValueOnce(Response.json({ audios: [audio], total: 1 }))
  const answer = await ask()
  expect(answer && 'tracks' in answer ? answer.tracks : [answer]).toMatchObject([{ id: 'A', audioUrl: '/a.mp3' }])
  expect(request).toHaveBeenLastCalledWith(`https://audio.trevandal.test${address}`, expect.anything())

  request.mockResolvedValueOnce(new Response('Sin datos', { status: 404, statusText: 'Not Found' }))
  await expect(ask()).rejects.toThrow('HTTP 404 Not Found — body: Sin datos')
})
