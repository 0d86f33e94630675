const EMPTY_PARAGRAPHS = /(?:<p\b[^>]*>(?:\s|&nbsp;|<br\s*\/?>)*<\/p>\s*){2,}/gi
const EMPTY_SPANS = /(?:<span\b[^>]*>\s*<\/span>\s*){2,}/gi

/** Benefits are written in an old editor, which leaves its colours and rows of nothing behind. */
export const cleanDescription = (html: string) =>
  html
    .replace(/<font\b[^>]*>/gi, '<span>')
    .replace(/<\/font\s*>/gi, '</span>')
    .replace(EMPTY_PARAGRAPHS, '<p></p>')
    .replace(EMPTY_SPANS, '')
    .trim()
