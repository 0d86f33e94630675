import { decodeJson, readList, readNumber, readRecord, recordReader, readText } from './read'

it.each([
  ['text', 'text', undefined],
  [' 12 ', ' 12 ', 12],
  [12, '12', 12],
  [0, '0', 0],
  ['', '', undefined],
  [Number.NaN, '', undefined],
  [null, '', undefined],
  [{ a: 1 }, '', undefined],
  [['1'], '', undefined],
])('reads %j as text and as a number', (value, text, number) => {
  expect(readText(value)).toBe(text)
  expect(readNumber(value)).toBe(number)
})

it('drops the entries of a list that cannot be used', () => {
  const nameOf = (entry: unknown) => {
    if (entry === 7) throw new Error('unreadable')
    return readText(readRecord(entry).name) || null
  }
  expect(readList([{ name: 'a' }, null, 7, 'x', { name: 3 }, { name: {} }], nameOf)).toEqual(['a', '3'])
  expect(readList({ length: 2 }, nameOf)).toEqual([])
})

it('decodes JSON text and leaves everything else as it came', () => {
  expect(decodeJson('{"a":1}')).toEqual({ a: 1 })
  expect(decodeJson('{"a":')).toBeUndefined()
  expect(decodeJson(null)).toBeNull()
})

it('reads a record field by field, or not at all', () => {
  const read = recordReader<{ id: string; title: string; pages?: number }>({
    id: (value) => readText(value) || null,
    title: (value) => readText(value),
    pages: (value) => readNumber(value),
  })
  expect(read({ id: 7, title: {}, pages: 'x', more: 1 })).toEqual({ id: '7', title: '' })
  expect(read({ title: 'Without an id' })).toBeNull()
  expect(read([{ id: 'a' }])).toBeNull()
})
