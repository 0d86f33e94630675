import { fireEvent, render, screen, waitFor } from '@testing-library/react-native'
import { makeNota } from '../../../test/makeNota'
import { renderInApp } from '../../../test/renderInApp'
import { KestramoSection } from '../portada/KestramoSection'
import { NotesList } from './NotesList'

it('says when there are no notes, without a title', () => {
  renderInApp(<NotesList notes={[]} header="Deportes" />)
  expect(screen.getByText('No se encontraron notas.')).toBeOnTheScreen()
  expect(screen.queryByText('Deportes')).toBeNull()
})

it.each([
  ['', true, 'Más noticias'],
  ['Lo nuevo', true, 'Lo nuevo'],
  ['Lo nuevo', false, null],
])('with the header "%s" and showHeader %s its title is %s', (header, showHeader, title) => {
  renderInApp(<NotesList notes={[makeNota()]} header={header} showHeader={showHeader} />)
  const titles = screen.getAllByRole('heading').map((heading) => heading.props.children)
  expect(titles).toEqual([...(title ? [title] : []), makeNota().headline])
})

it.each([
  [{ section: 'nacion' }, 'NotaA'],
  [{ opinionColumna: 'Bajo la lupa' }, 'NoteOpinionScreen'],
])('opens a note of the list and of the premium strip (%j) on %s', async (fields, name) => {
  const nota = makeNota({ id: 'ABC-2', headline: 'Una nota', ...fields })
  const id = 'ABC'
  const list = renderInApp(<NotesList notes={[nota]} />)
  fireEvent.press(screen.getByText('Una nota'))
  const fromList = { id, variant: 'default', source: 'NewsListCard' }
  await waitFor(() => expect(list.place()).toEqual({ name, params: fromList }))

  screen.unmount()
  const strip = renderInApp(<KestramoSection data={[nota]} onLinkPress={() => {}} />)
  fireEvent.press(screen.getByText('Una nota'))
  const fromStrip = { id, variant: 'Kestramo', source: 'KestramoSection' }
  await waitFor(() => expect(strip.place()).toEqual({ name, params: fromStrip }))
})

it('leaves no trace of the premium strip without notes', () => {
  render(<KestramoSection data={[]} onLinkPress={() => {}} />)
  expect(screen.toJSON()).toBeNull()
})

it('loses only the row of a note that cannot be drawn, until the note can', () => {
  const report = jest.spyOn(console, 'error').mockImplementation()
  const damaged = makeNota({ id: 'MALA', headline: { basic: 'Reparada' } as never })
  renderInApp(<NotesList notes={[damaged, makeNota({ headline: 'Sana' })]} />)
  expect(screen.getByText('Sana')).toBeOnTheScreen()
  expect(report).toHaveBeenCalled()
  report.mockRestore()

  screen.rerender(<NotesList notes={[{ ...damaged, headline: 'Reparada' }]} />)
  expect(screen.getByText('Reparada')).toBeOnTheScreen()
})
