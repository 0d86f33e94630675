import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { useAutorStore } from '@/application/autores/useAutorStore'
import type { RouteName } from '@/domain/entities/routes'
import { RenderAutores } from '@/presentation/nota/RenderAutores'
import { renderInApp } from '../../../test/renderInApp'

const request = jest.spyOn(globalThis, 'fetch')
jest.spyOn(console, 'error').mockImplementation()

const ok = (profile: object) => async () => Response.json(profile)

/** Opens an article that names somebody, and taps the name. */
function tapName(slug: string, profile: () => Promise<Response>, below?: RouteName[]) {
  request.mockImplementation((url) =>
    String(url).includes('author-service') ? profile() : Promise.resolve(Response.json([])),
  )
  const autor = { slug, nombre: 'Elena Arriaga', imagen: '', perfil: '', idAutor: '' }
  const app = renderInApp(<RenderAutores autores={[autor]} />, { name: 'NotaA', params: { id: 'NOTA1' } })
  if (below) act(() => app.navigation.resetRoot({ routes: [...below, 'NotaA'].map((name) => ({ name })) }))
  fireEvent.press(screen.getByLabelText('Ver perfil de Elena Arriaga'))
  return app
}

it.each([
  ['columnista', ok({ slug: 'columnista', role: 'Columnista' }), 'ColumnistaScreen'],
  ['reportera', ok({ slug: 'reportera', role: 'Reportera' }), 'RedactorScreen'],
  // That page says so, and can try again.
  ['caída', async () => new Response('', { status: 500 }), 'ColumnistaScreen'],
])('%s: the name leads to a page', async (slug, profile, name) => {
  const { place } = tapName(slug, profile)
  await waitFor(() => expect(place()).toMatchObject({ name, params: { authorSlug: slug } }))
})

it('leads back to the article, also when a link had opened a columnist below the front page', async () => {
  const { navigation, place } = tapName('otra', ok({ slug: 'otra', role: 'Columnista' }), ['ColumnistaScreen', 'Home'])
  await waitFor(() => expect(place().name).toBe('ColumnistaScreen'))
  act(() => navigation.goBack())
  expect(place().name).toBe('NotaA')
})

it('does not call back a reader who went on in the meantime', async () => {
  let answer = () => {}
  const profile = new Promise<Response>((resolve) => {
    answer = () => resolve(Response.json({ slug: 'lenta', role: 'Columnista' }))
  })
  const { navigation, place } = tapName('lenta', () => profile)
  act(() => navigation.goBack())
  answer()
  await waitFor(() => expect(useAutorStore.getState().autores.lenta).toBeDefined())
  await act(async () => {})
  expect(place().name).toBe('Home')
})
