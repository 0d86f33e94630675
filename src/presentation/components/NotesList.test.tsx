import { fireEvent, render, screen } from '@testing-library/react-native'
import { handleNavigate } from '@/presentation/navigation/HandleNavigate'
import { makeNota } from '../../../test/makeNota'
import { KestramoSection } from '../portada/KestramoSection'
import { NotesList } from './NotesList'

jest.mock('@react-navigation/native', () => ({ useNavigation: () => 'navigation' }))
jest.mock('@/presentation/navigation/HandleNavigate', () => ({ handleNavigate: jest.fn() }))

it('says when there are no notes, without a title', () => {
  render(<NotesList notes={[]} header="Deportes" />)
  expect(screen.getByText('No se encontraron notas.')).toBeOnTheScreen()
  expect(screen.queryByText('Deportes')).toBeNull()
})

it.each([
  ['', true, 'Más noticias'],
  ['Lo nuevo', true, 'Lo nuevo'],
  ['Lo nuevo', false, null],
])('with the header "%s" and showHeader %s its title is %s', (header, showHeader, title) => {
  render(<NotesList notes={[makeNota()]} header={header} showHeader={showHeader} />)
  const titles = screen.getAllByRole('heading').map((heading) => heading.props.children)
  expect(titles).toEqual([...(title ? [title] : []), makeNota().headline])
})

it.each([
  [{ section: 'nacion' }, 'NotaA'],
  [{ opinionColumna: 'Bajo la lupa' }, 'NoteOpinionScreen'],
])('opens a note of the list and of the premium strip (%j) on %s', (fields, screenName) => {
  const nota = makeNota({ id: 'ABC-2', headline: 'Una nota', ...fields })
  render(<NotesList notes={[nota]} />)
  fireEvent.press(screen.getByText('Una nota'))
  const id = 'ABC'
  expect(handleNavigate).toHaveBeenLastCalledWith(screenName, 'navigation', {
    id,
    variant: 'default',
    source: 'NewsListCard',
  })

  screen.unmount()
  render(<KestramoSection data={[nota]} onLinkPress={() => {}} />)
  fireEvent.press(screen.getByText('Una nota'))
  expect(handleNavigate).toHaveBeenLastCalledWith(screenName, 'navigation', {
    id,
    variant: 'Kestramo',
    source: 'KestramoSection',
  })
})

it('leaves no trace of the premium strip without notes', () => {
  render(<KestramoSection data={[]} onLinkPress={() => {}} />)
  expect(screen.toJSON()).toBeNull()
})
