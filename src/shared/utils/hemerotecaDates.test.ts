import { addMonths, calendarCells, isInArchive, monthTitle, parseDateParts } from './hemerotecaDates'

it.each([
  ['7', '3', '1950', '1950-03-07'],
  ['29', '2', '1952', '1952-02-29'],
  ['29', '2', '1950', null],
  ['31', '02', '1950', null],
  ['1', '13', '1950', null],
  ['1', '1', '16', null],
  ['', '1', '1950', null],
])('reads %s/%s/%s', (day, month, year, date) => {
  expect(parseDateParts({ day, month, year })).toBe(date)
})

it('lays out a month from its first Sunday on', () => {
  const cells = calendarCells('2000-12')
  expect(cells).toHaveLength(42)
  expect(cells[0]).toEqual({ dateIso: '2000-11-26', day: 26, isCurrentMonth: false, isDisabled: false })
  expect(cells.at(-1)).toEqual({ dateIso: '2001-01-06', day: 6, isCurrentMonth: false, isDisabled: true })
  expect(calendarCells('1916-10')[0]).toMatchObject({ dateIso: '1916-10-01', isCurrentMonth: true, isDisabled: false })
  expect([addMonths('2000-12', 1), addMonths('1950-01', -1), monthTitle('2000-12')]).toEqual([
    '2001-01',
    '1949-12',
    'Diciembre De 2000',
  ])
  expect(['1916-09-30', '1916-10-01', '2000-12-31', '2001-01-01'].map(isInArchive)).toEqual([false, true, true, false])
})
