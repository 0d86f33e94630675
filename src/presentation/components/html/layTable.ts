import { findAll, type HtmlElement } from './parseHtml'

interface TablePlace {
  /** None below a cell that reaches down from an earlier row. */
  cell?: HtmlElement
  /** The columns that it takes, the last one not counted. */
  start: number
  end: number
}

/** Some pages write "100%" or "999" for a whole row. */
const MOST_COLUMNS = 100

const readSpan = (text = '1') => Math.min(Math.max(1, parseInt(text, 10) || 1), MOST_COLUMNS)

/** Where the cells of a table stand, row by row. */
export function layTable(table: HtmlElement): TablePlace[][] {
  /** The row from which each column is free again. */
  const freeFrom: number[] = []
  return findAll(table, 'tr').map((row, i) => {
    const places: TablePlace[] = []
    let column = 0
    const passTaken = () => {
      for (; (freeFrom[column] ?? 0) > i; column++) places.push({ start: column, end: column + 1 })
    }
    for (const cell of row.children) {
      if (typeof cell === 'string') continue
      passTaken()
      const end = column + readSpan(cell.attributes.colspan)
      places.push({ cell, start: column, end })
      for (; column < end; column++) freeFrom[column] = i + readSpan(cell.attributes.rowspan)
    }
    passTaken()
    return places
  })
}
