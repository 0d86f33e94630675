interface NoteLike {
  opinionColumna?: string
  section?: string
  credits?: unknown[]
  url?: string
}

const plain = (value: unknown) => (typeof value === 'string' ? value.toLowerCase().trim() : '')
const mentionsOpinion = (value: unknown) => /opini[oó]n/.test(plain(value))

/** Whether a path or address leads to an opinion piece. */
export function isOpinionPath(path?: string | null) {
  const address = plain(path).replace(/^https?:\/\//, '')
  return address.includes('/opinion') || address.startsWith('opinion')
}

export function isOpinionNote(nota?: NoteLike | null) {
  if (!nota) return false
  return (
    plain(nota.opinionColumna) !== '' ||
    mentionsOpinion(nota.section) ||
    Boolean(nota.credits?.some(mentionsOpinion)) ||
    isOpinionPath(nota.url)
  )
}

/** The screen that shows an article. */
export const getNoteTargetScreen = (nota?: NoteLike | null, path?: string | null) =>
  isOpinionNote(nota) || isOpinionPath(path) ? 'NoteOpinionScreen' : 'NotaA'
