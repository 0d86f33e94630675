import { buildSectionTabs, targetOf } from './sectionTabs'

const items = [
  ['Nación', '/nacion/'],
  ['Mundo', '/mundo'],
  ['Mirellandura', '/cultura/mirellandura/'],
  ['Puebla', 'estados/puebla/'],
].map(([label = '', url = '']) => ({ id: label, label, url }))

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
