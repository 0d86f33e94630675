import { foldText } from './foldText'
import { readAt, readList, readText, recordReader } from './read'

/** A help or legal page as the back end publishes it. Either title may carry its name. */
export interface StaticPage {
  titulo?: string
  comentario?: string
  cuerpo?: string
}

/** Names of the pages that the app shows, with and without accents, since these count here. */
const KINDS = [
  'preguntas frecuentes',
  'términos y condiciones',
  'terminos y condiciones',
  'política de privacidad',
  'politica de privacidad',
]

const titlesOf = ({ comentario = '', titulo = '' }: StaticPage) => [comentario, titulo]

const textIfAny = (value: unknown) => readText(value) || undefined
const readPage = recordReader<StaticPage>({ titulo: textIfAny, comentario: textIfAny, cuerpo: textIfAny })

/** The pages of a reply, which is a list or holds one as its `data`. */
export const sanitizeEntries = (reply: unknown) =>
  readList(Array.isArray(reply) ? reply : readAt(reply, 'data'), readPage)

export const filterStaticEntries = (pages: StaticPage[]) =>
  pages.filter((page) => titlesOf(page).some((title) => KINDS.some((kind) => title.toLowerCase().includes(kind))))

/** The page whose title holds the given name or is held by it. */
export function findStaticPage(pages: StaticPage[], name: string) {
  const wanted = foldText(name.trim())
  return pages.find((page) =>
    titlesOf(page)
      .map((title) => foldText(title.trim()))
      .some((title) => title !== '' && (title.includes(wanted) || wanted.includes(title))),
  )
}

const escapeHtml = (text: string) => text.replaceAll('&', '&amp;').replaceAll('<', '&lt;').replaceAll('>', '&gt;')

/** The page as a document of its own. Its titles are plain text, its body is HTML. */
export const buildStaticDocument = ({ titulo, comentario, cuerpo }: StaticPage) => `<!DOCTYPE html>
<html lang="es">
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<style>
body { margin: 0; padding: 16px; font-family: system-ui, -apple-system, Roboto, sans-serif; line-height: 1.6; color: #1a1a1a; }
h1, h2, h3, h4 { margin-bottom: 12px; line-height: 1.25; color: #0a3d62; }
a { color: #0a7dea; }
ul, ol { padding-left: 20px; }
</style>
</head>
<body><h1>${escapeHtml(titulo || comentario || '')}</h1>${cuerpo ?? ''}</body>
</html>`
