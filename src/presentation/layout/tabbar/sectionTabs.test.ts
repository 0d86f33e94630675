import { buildSectionTabs, targetOf } from './sectionTabs'

const items = [
  ['Nación', '/nacion/'],
  ['Mundo', '/mundo'],
  ['Mirellandura', '/cultura/mirellandura/'],
  ['Puebla', 'estados/puebla/'],
].map(([label = '', url = '']) => ({ id: label, label, url }))

it("leaves other sites to the browser, and takes the website's own address for the section", () => {
  const tabs = buildSectionTabs([
    { id: '1', label: 'Deportes', url: 'https://www.trevandal.test/deportes/' },
    { id: '2', label: 'Vinos', url: 'https://vinos.test/' },
  ])
  expect(tabs.find(({ text }) => text === 'Deportes')).toMatchObject({ key: 'deportes' })
  expect(tabs.find(({ text }) => text === 'Vinos')).toMatchObject({ outside: 'https://vinos.test/' })
})

it('puts the menu between the fixed tabs and gives each a target that opens it', () => {
  expect(buildSectionTabs(items).map((tab) => [tab.text, targetOf(tab)])).toEqual([
    ['Lo Último', 'Home'],
    ['Nación', 'nacion'],
    ['Kestramo', 'Kestramo'],
    ['Mundial', 'MundialHub'],
    ['Mundo', 'mundo'],
    ['Mirellandura', 'cultura/mirellandura'],
    ['Puebla', '/estados/puebla'],
    ['Experiencias', 'experiencias-el-trevandal'],
    ['Duvidizu r Udavur', 'descubre-y-compra'],
  ])
})
