import { parseHtml, type HtmlNode } from './parseHtml'

/** Texts as they stand, elements as [tag, …children]. */
const outline = (node: HtmlNode): unknown =>
  typeof node === 'string' ? node : [node.tag, ...node.children.filter(Boolean).map(outline)]

it.each<[string, string, unknown[]]>([
  ['plain text with entities', 'Ma&ntilde;ana &amp; hoy', ['Mañana & hoy']],
  [
    'names and codes of characters',
    '&#147;S&iacute;&#x201D;, dijo&hellip; 5&nbsp;&euro; &iexcl;ya! &nada; AT&T &lt;b&gt;',
    ['“Sí”, dijo… 5\u00a0€ ¡ya! &nada; AT&T <b>'],
  ],
  ['repeated blanks, also across tags', ' uno \n <b> dos </b> <i>tres </i> ', ['uno ', ['b', 'dos '], ['i', 'tres']]],
  ['line ends', '<br>uno <br/> dos<br> <br>', ['uno\ndos']],
  [
    'unclosed paragraphs',
    '<p>uno<p>dos',
    [
      ['p', 'uno'],
      ['p', 'dos'],
    ],
  ],
  [
    'text between blocks',
    'uno <b>dos</b><p>tres</p> <br> ',
    [
      ['', 'uno ', ['b', 'dos']],
      ['p', 'tres'],
    ],
  ],
  [
    'a picture inside a link',
    'ver <a><img></a>',
    [
      ['', 'ver'],
      ['a', ['img']],
    ],
  ],
  ['scripts', '<script>alert("<p>")</script>uno<style>p{}</style>', ['uno']],
  ['broken tags', 'uno</b> <b>dos <', ['uno ', ['b', 'dos <']]],
  ['nothing', ' <br> ', []],
])('reads %s', (_, html, children) => expect(outline(parseHtml(html))).toEqual(['body', ...children]))
