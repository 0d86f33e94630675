import { makeNota } from '../../../test/makeNota'
import { filterMinutoxMinuto } from './filterMinutoxMinuto'

const notas = ['nacion', 'Deportes', 'nacion', undefined, 'mundo', 'nacion'].map((section, i) =>
  makeNota({ id: String(i), section }),
)

it.each([
  ['deportes', '1'],
  ['Home', '0 1 2 3 4'],
  ['', '0 1 2 3 4'],
])('shows for "%s" the notes %s', (name, shown) => {
  expect(
    filterMinutoxMinuto(name, notas)
      .map(({ id }) => id)
      .join(' '),
  ).toBe(shown)
})
