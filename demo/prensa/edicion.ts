import { notasOfSection, PORTADA } from '../content/colecciones'
import { notasDeArchivo } from '../content/hemeroteca'
import type { Nota } from '../content/types'
import type { Hoja } from '.'
import type { Estilo, Pagina } from './pagina'

const DAY = 86_400_000
const SIX_HOURS = DAY / 4

const DE_HOY: Estilo = { papel: '#fbfaf6', tinta: '#161616', acento: '#00639b', columnas: 4 }
const DE_AYER: Estilo = { papel: '#ece0c4', tinta: '#2e241a', acento: '#2e241a', columnas: 5, fotosEnGris: true }

/** What each page is about. The newspaper has 24. */
const PLAN: [slug: string, titulo: string][] = [
  ['portada', 'Portada'],
  ['nacion', 'Nación'],
  ['nacion', 'Nación'],
  ['nacion', 'Nación'],
  ['metropoli', 'Metrópoli'],
  ['metropoli', 'Metrópoli'],
  ['estados', 'Estados'],
  ['estados', 'Estados'],
  ['mundo', 'Mundo'],
  ['cartera', 'Cartera'],
  ['opinion', 'Opinión'],
  ['destinos', 'Destinos'],
  ['destinos', 'Destinos'],
  ['periodismo-de-investigacion', 'Investigación'],
  ['deportes', 'Deportes'],
  ['deportes', 'Deportes'],
  ['espectaculos', 'Espectáculos'],
  ['cultura', 'Cultura'],
  ['cultura', 'Cultura'],
  ['ciencia-y-salud', 'Ciencia y Salud'],
  ['quorvix', 'Quorvix'],
  ['autopistas', 'Suplemento'],
  ['tendencias', 'Suplemento'],
  ['tiempo-de-relojes', 'Contraportada'],
]

/** The left page of the one that runs over two. */
const DOBLE = 12
/** Printed on one sheet too, but each page of the supplement stands for itself. */
const SUPLEMENTO = [22, 23]

const long = new Intl.DateTimeFormat('es-MX', { timeZone: 'UTC', dateStyle: 'full' })

/** "jueves, 5 de marzo de 2026", as a newspaper writes it. */
function inWords(date: string) {
  const text = long.format(new Date(`${date}T12:00:00Z`)).replace(',', '')
  return text.charAt(0).toUpperCase() + text.slice(1)
}

/** The date of the edition that is on sale, such as "2026-03-05"; a new one comes out at six in the morning. */
export const fechaDeHoy = (now: number) =>
  new Intl.DateTimeFormat('en-CA', { timeZone: 'America/Mexico_City' }).format(now - SIX_HOURS)

export const dayBefore = (date: string, days: number) =>
  new Date(Date.parse(date) - days * DAY).toISOString().slice(0, 10)

const from = (notas: Nota[], place: number) => {
  const start = place % notas.length
  return [...notas.slice(start), ...notas.slice(0, start)].slice(0, 5)
}

interface Sheet {
  numero: number
  pagina: Pagina
  hoja: Hoja
  esDoble: boolean
  referencia: string
}

/** The newspaper of a day. Today's opens with what the front page of the app opens with. */
export function edicionDelDia(date: string, today: string): Sheet[] {
  const age = Math.abs(Date.parse(today) - Date.parse(date)) / DAY
  return PLAN.map(([slug, seccion], i) => {
    const numero = i + 1
    const isRight = numero === DOBLE + 1
    const earlier = PLAN.slice(0, i).filter(([other]) => other === slug).length
    const notas =
      slug === 'portada' ? from(PORTADA, age) : from(notasOfSection(slug), age + (isRight ? 0 : earlier * 3))
    const isHalf = isRight || numero === DOBLE
    const inSupplement = SUPLEMENTO.indexOf(numero)
    return {
      numero,
      hoja: isRight ? 'derecha' : isHalf ? 'izquierda' : 'sola',
      esDoble: isHalf || inSupplement >= 0,
      referencia: inSupplement >= 0 ? `G${inSupplement + 1}` : `A${numero}`,
      pagina: {
        numero: isRight ? DOBLE : numero,
        seccion,
        fecha: inWords(date),
        notas,
        estilo: DE_HOY,
        ...(isHalf && { doble: true }),
        ...(numero === 1 && { lema: 'Ciudad de México · 20 pesos' }),
      },
    }
  })
}

/** A newspaper of the archive: its sections, each with pages of its own. It grew with the years. */
export function edicionDeArchivo(date: string) {
  const pagesEach = Number(date.slice(0, 4)) < 1950 ? 2 : 4
  const day = Math.floor(Date.parse(date) / DAY) + 40_000
  const sections = Object.entries(notasDeArchivo)
  return sections.flatMap(([seccion, notas], section) =>
    Array.from({ length: pagesEach }, (_, i) => {
      const isFront = section + i === 0
      const pagina: Pagina = {
        numero: section * pagesEach + i + 1,
        seccion,
        fecha: inWords(date),
        notas: isFront ? sections.map(([, list]) => from(list, day)[0]!) : from(notas, day + i),
        estilo: DE_AYER,
        ...(isFront && { lema: 'Diario de la mañana' }),
      }
      return { letra: 'ABC'[section]!, pagina }
    }),
  )
}
