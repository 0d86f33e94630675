import { cleanUtf8Text } from './cleanUtf8Text'

it.each([
  ['Estrenan ciclov&iacute;a &amp; puente', 'Estrenan ciclovía & puente'],
  ['Menor &amp;lt; mayor', 'Menor < mayor'],
  ['&#8220;Hola&#x201D; &#128078;', '“Hola” 👎'],
  ['&#147;Hola&#148; &#x97; d&#237;a &#150; 5 &#128;', '“Hola” — día – 5 €'],
  ['\\u00bfQui\\u00e9n? \\ud83d\\udc4e', '¿Quién? 👎'],
  ['Uno\\nDos\\\\nTres\\r', 'Uno Dos Tres'],
  [' "Gana el equipo local" ', 'Gana el equipo local'],
  ['"Dijo \\"no\\" y se fue"', 'Dijo "no" y se fue'],
  ['"Sí hay agua", responde "la Jefa"', '"Sí hay agua", responde "la Jefa"'],
  ['"', ''],
  ['&NBSP; &constructor;', '&NBSP; &constructor;'],
  ['Roto &#99999999999;', 'Roto &#99999999999;'],
  [1968, ''],
])('%s', (value, expected) => {
  expect(cleanUtf8Text(value)).toBe(expected)
})
