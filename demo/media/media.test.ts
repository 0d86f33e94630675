/*
 * Starts the demo server on a free port, gathers the .ogg and .webm addresses from its podcast,
 * audio and collection replies, and fetches ten bytes of each, so an absent file or a server that
 * ignores ranges fails the test.
 */
import { createDemoServer } from '../server'

const server = createDemoServer()
afterAll(() => server.close())

it('has every recording and cover that the newspaper names, and gives it in parts', async () => {
  const origin = await server.listen({ port: 0, host: '127.0.0.1' })
  const ask = async (url: string) => (await fetch(origin + url, { headers: { 'x-api-key': 'demo' } })).text()

  const shows: { _id: string }[] = JSON.parse(await ask('/servicios/podcast/shows'))
  const replies = await Promise.all([
    ask('/servicios/audio/audios?site=ruredezevuv&limit=100'),
    ask('/servicios/contenido/collections?website=ruredezevuv&_id=4W4RIWJ6ERFLPH7GOGIVSDJA2A'),
    ...shows.map(({ _id }) => ask(`/servicios/podcast/shows/${_id}/episodes`)),
  ])
  // The replies are still raw JSON text, so the pattern stops at a quote or backslash. The set
  // drops addresses that recur.
  const addresses = new Set(replies.join().match(/http:[^"\\]+\.(ogg|webm)/g))
  expect(addresses.size).toBeGreaterThan(30)

  for (const address of addresses) {
    const part = await fetch(address, { headers: { range: 'bytes=10-19' } })
    // Both ends of a range count, so 10-19 is ten bytes. The address stands on both sides only to
    // show up in a failure.
    expect([address, part.status, (await part.arrayBuffer()).byteLength]).toEqual([address, 206, 10])
  }
})
