import { prepareHtml } from './prepareHtml'

it.each([
  ['une<a href="/x">tres</a>, dijo', 'une <a href="/x">tres</a>, dijo'],
  ['<b>Fuente:</b><a>acta</a>del cabildo', '<b>Fuente:</b> <a>acta</a> del cabildo'],
  ['(<a>ver</a>) «<a>aquí</a>»', '(<a>ver</a>) «<a>aquí</a>»'],
  ['<b><a>acta</a></b>.', '<b> <a>acta</a></b>.'],
  ['<a>acta</a><b>nueva</b>', '<a>acta</a> <b>nueva</b>'],
  ['un<abbr>km</abbr>', 'un<abbr>km</abbr>'],
])('sets blanks around the link in %s', (html, prepared) => expect(prepareHtml(html)).toBe(prepared))
