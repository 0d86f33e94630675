import { render, screen } from '@testing-library/react-native'
import { StyleSheet } from 'react-native'
import { Html } from './Html'

const ROOM = 300

const show = (html: string) => render(<Html html={html} contentWidth={ROOM} tagStyles={{}} onLinkPress={() => {}} />)

const DATA = '<table><tr><td>Uno</td><td>Dos</td></tr></table>'

it.each([
  ['a table in a table', `Antes${DATA}</td><td>Después`, ['Antes', 'Uno', 'Dos', 'Después']],
  ['one-cell tables', `<table><tr><td>${DATA}</td></tr></table>`, ['Uno', 'Dos']],
])('shows %s once and in its order', (_, cells, texts) => {
  show(`<table><tr><td>${cells}</td></tr></table>`)
  expect(screen.getAllByText(/./).map(({ children }) => children.join())).toEqual(texts)
})

it.each([
  ['the text’s width', '<img src="/a.jpg" alt="foto" width="100%" height="auto">', ROOM, ROOM],
  ['half of it', '<img src="/a.jpg" alt="foto" width="50%">', ROOM / 2, ROOM / 2],
  ['its column', '<table><tr><td><img src="/a.jpg" alt="foto" width="600"></td><td><img src="/b.jpg">', 130, ROOM / 2],
])('gives a picture %s', (_, html, least, most) => {
  show(html)
  const { width } = StyleSheet.flatten(screen.getByLabelText('foto').props.style)
  expect(width).toBeGreaterThanOrEqual(least)
  expect(width).toBeLessThanOrEqual(most)
})
