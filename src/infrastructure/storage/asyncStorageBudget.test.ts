import { getUtf8ByteLength } from './asyncStorageBudget'

it.each(['ciclovía', '€ 100', '👎🏽 ¡no!', ''])('measures "%s" as it is written', (text) => {
  expect(getUtf8ByteLength(text)).toBe(Buffer.byteLength(text))
})
