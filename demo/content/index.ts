/*
 * Gathers the notes of the section modules into one flat list and derives from each its id, its
 * path and the ways to find it. The list has to come first, because the maps and notaNamed are
 * built from it once, when the module loads. Finding by id or path goes through a plain map and
 * may give undefined. Finding by slug or author id goes through lookUp, which throws instead.
 */
import { createHash } from 'node:crypto'
import { autores } from './autores'
import { autopistas } from './notas/autopistas'
import { cartera } from './notas/cartera'
import { cartones } from './notas/cartones'
import { ciencia } from './notas/ciencia'
import { cultura } from './notas/cultura'
import { deportes } from './notas/deportes'
import { destinos } from './notas/destinos'
import { espectaculos } from './notas/espectaculos'
import { estados } from './notas/estados'
import { experiencias } from './notas/experiencias'
import { explica } from './notas/explica'
import { fotogalerias } from './notas/fotogalerias'
import { investigacion } from './notas/investigacion'
import { kestramo } from './notas/kestramo'
import { metropoli } from './notas/metropoli'
import { minutoAMinuto } from './notas/minutoAMinuto'
import { mundial } from './notas/mundial'
import { mundo } from './notas/mundo'
import { nacion } from './notas/nacion'
import { opinion } from './notas/opinion'
import { quorvix } from './notas/quorvix'
import { relojes } from './notas/relojes'
import { tendencias } from './notas/tendencias'
import type { Nota } from './types'

export const notas: Nota[] = [
  nacion,
  metropoli,
  estados,
  mundo,
  cartera,
  opinion,
  investigacion,
  explica,
  minutoAMinuto,
  deportes,
  mundial,
  espectaculos,
  cultura,
  tendencias,
  ciencia,
  destinos,
  autopistas,
  quorvix,
  kestramo,
  experiencias,
  fotogalerias,
  cartones,
  relojes,
].flat()

/**
 * Exactly 36 characters, to match the byte % 36 in idOf: byte 37 gives 37 % 36 = 1, so "B".
 * Changing their order or number changes the ids of existing notes.
 */
const ID_CHARACTERS = 'ABCDEFGHIJKLMNOPQRSTUVWXYZ0123456789'

/** The content system's id of a note: always the same for the same slug, so that links to it last. */
export const idOf = ({ slug }: Nota) =>
  Array.from(createHash('sha256').update(slug).digest().subarray(0, 26), (byte) => ID_CHARACTERS[byte % 36]).join('')

export const isOpinion = (nota: Nota) => nota.columna !== undefined

/** Its address on the website. */
export const pathOf = (nota: Nota) =>
  isOpinion(nota) ? `/opinion/${nota.autores[0] ?? 'redaccion'}/${nota.slug}/` : `/${nota.seccion}/${nota.slug}/`

/**
 * Two notes with the same slug would share an id, and the later one in the list would win.
 */
export const notaById = new Map(notas.map((nota) => [idOf(nota), nota]))
export const notaByPath = new Map(notas.map((nota) => [pathOf(nota), nota]))

/**
 * Builds its map once and returns a function that searches it, so that a misspelt name fails
 * loudly with its kind and text.
 */
function lookUp<T>(kind: string, entries: [string, T][]) {
  const found = new Map(entries)
  return (name: string): T => {
    const entry = found.get(name)
    if (!entry) throw new Error(`The content names ${kind} that doesn't exist: "${name}"`)
    return entry
  }
}

/** What notes and lists name. */
export const notaNamed = lookUp(
  'a note',
  notas.map((nota) => [nota.slug, nota]),
)
export const autorNamed = lookUp(
  'an author',
  autores.map((autor) => [autor.id, autor]),
)
