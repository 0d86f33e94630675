/*
 * Plays the whole tournament when the module loads, from the group matches to the final, and gives
 * tables for any instant. agregar adds each match to partidos and has jugar play it at once, so a
 * later round can take its teams from finished games. The statements must therefore run in this
 * order: groups, final tables, round of 32, then round after round. Ids follow the order of
 * creation and seed the matches, so a match inserted early changes those after it. Only at the end
 * is the list sorted by kickoff.
 */
import { pick } from '../../pictures/draw'
import { GRUPOS, type Equipo } from './equipos'
import { jugar, marcadorDe, type Guion, type Juego, type Lado } from './juego'

export interface Partido {
  id: number
  /** Kickoff. */
  inicio: number
  ronda: string
  sede: Sede
  /** A team, and since when it is known that it plays this match. */
  equipos: Record<Lado, { equipo: Equipo; desde: number }>
  juego: Juego
}

interface Sede {
  id: number
  name: string
  city: string
}

/**
 * In milliseconds, to turn the minutes of a match into time stamps.
 */
const MINUTE = 60_000

const CIUDAD_DE_MEXICO = { id: 1, name: 'Estadio Central', city: 'Ciudad de México' }
const GUADALAJARA = { id: 2, name: 'Estadio de la Barranca', city: 'Guadalajara' }
const NUEVA_YORK = { id: 3, name: 'Estadio de las Marismas', city: 'Nueva York' }
const TORONTO = { id: 5, name: 'Parque del Lago', city: 'Toronto' }
const LOS_ANGELES = { id: 7, name: 'Estadio Pacífico', city: 'Los Ángeles' }
/**
 * Venues for matches that aren't given one. Ciudad de México and Nueva York are absent, so they
 * host only where they are named.
 */
const SEDES: Sede[] = [
  { id: 4, name: 'Estadio Cerro Azul', city: 'Monterrey' },
  TORONTO,
  { id: 6, name: 'Estadio del Estrecho', city: 'Vancouver' },
  LOS_ANGELES,
  { id: 8, name: 'Estadio Las Praderas', city: 'Dallas' },
  { id: 9, name: 'Estadio de los Olmos', city: 'Atlanta' },
  { id: 10, name: 'Estadio Bahía Norte', city: 'San Francisco' },
  { id: 11, name: 'Estadio de la Lluvia', city: 'Seattle' },
  { id: 12, name: 'Estadio del Golfo', city: 'Houston' },
  { id: 13, name: 'Estadio Los Manglares', city: 'Miami' },
  { id: 14, name: 'Estadio del Faro', city: 'Boston' },
  { id: 15, name: 'Estadio de la Campana', city: 'Filadelfia' },
  { id: 16, name: 'Estadio Dos Ríos', city: 'Kansas City' },
  GUADALAJARA,
]

/** Hosts play their group at home. */
const CASAS: Record<string, Sede[]> = {
  MEX: [CIUDAD_DE_MEXICO, GUADALAJARA, CIUDAD_DE_MEXICO],
  CAN: [TORONTO, TORONTO, TORONTO],
  USA: [LOS_ANGELES, LOS_ANGELES, LOS_ANGELES],
}

/**
 * Two matches of the first day go by these, so that a reader who starts in them sees a goal and a final whistle soon.
 * The others keep Mexico in the tournament, once after extra time.
 */
const GUIONES: Record<number, Guion> = {
  501: {
    agregados: [3, 5],
    goles: [
      [23, 'home'],
      [55, 'home'],
      [78, 'away'],
    ],
  },
  503: {
    agregados: [5, 9],
    goles: [
      [31, 'away'],
      [64, 'home'],
    ],
  },
  525: {
    goles: [
      [12, 'home'],
      [68, 'home'],
      [81, 'away'],
    ],
  },
  549: { goles: [[40, 'away']] },
  579: {
    goles: [
      [33, 'away'],
      [71, 'home'],
      [104, 'home'],
    ],
  },
}

/** A day of June (July counts on from 31) and an hour, both Mexico City's. */
const cdmx = (day: number, hour: string) =>
  Date.parse(`2026-${day > 30 ? `07-${String(day - 30).padStart(2, '0')}` : `06-${day}`}T${hour}:00-06:00`)

/**
 * Kickoff hours for days of four, three and two matches; kickoffs takes the first ones of the list
 * that fits the count.
 */
const FOUR = ['11:00', '14:00', '17:00', '20:00']
const THREE = ['13:00', '16:00', '19:00']
const TWO = ['14:00', '18:00']

/** Kickoffs, day after day: how many matches each has. */
const kickoffs = (firstDay: number, counts: number[]) =>
  counts.flatMap((count, i) =>
    (count > 3 ? FOUR : count > 2 ? THREE : TWO).slice(0, count).map((hour) => cdmx(firstDay + i, hour)),
  )

export const partidos: Partido[] = []

function agregar(
  ronda: string,
  inicio: number,
  home: Partido['equipos']['home'],
  away: Partido['equipos']['away'],
  sede?: Sede,
) {
  // Counts from 501 by the matches added so far. GUIONES is keyed by these ids, so its scripts
  // belong to places in the order of creation.
  const id = 501 + partidos.length
  // Group matches may end level; in all other rounds aMuerte makes sure of a winner, which ganador
  // and perdedor need.
  const juego = jugar(
    id,
    { home: home.equipo, away: away.equipo },
    { aMuerte: !ronda.startsWith('Group'), guion: GUIONES[id] },
  )
  const partido = { id, inicio, ronda, sede: sede ?? pick(SEDES, id * 5), equipos: { home, away }, juego }
  partidos.push(partido)
  return partido
}

/** The wall clock's time at which a match is over. */
export const finDe = ({ inicio, juego }: Partido) => inicio + juego.fin.momento * MINUTE

// Group stage

const FECHAS: [number, number][][] = [
  [
    [0, 1],
    [2, 3],
  ],
  [
    [0, 2],
    [3, 1],
  ],
  [
    [3, 0],
    [1, 2],
  ],
]
/**
 * One time per match, 24 in all, in the order of the groups. The third is Canada's, at 12:15, so
 * it is already under way when Mexico kicks off at 13:00.
 */
const PRIMERA = [cdmx(11, '13:00'), cdmx(11, '20:00'), cdmx(11, '12:15'), ...kickoffs(12, [4, 4, 4, 3, 3, 3])]
const SEGUNDA = kickoffs(18, [4, 4, 4, 4, 4, 4])
// Both matches of a group at once, so that no team knows what it needs.
const TERCERA = kickoffs(24, [3, 3, 3, 3]).flatMap((time) => [time, time])

for (const [i, horario] of [PRIMERA, SEGUNDA, TERCERA].entries()) {
  // Two matches per group, group after group, so that the index j picks the kickoff. FECHAS holds
  // positions within a group: [3, 0] is the fourth team at home to the first.
  const cruces = GRUPOS.flatMap((grupo) => FECHAS[i]!.map(([a, b]) => [grupo[a]!, grupo[b]!] as const))
  for (const [j, [home, away]] of cruces.entries()) {
    // A host keeps its venue even when listed second, as Mexico is in the third round. For other
    // teams this is undefined and agregar picks a venue.
    const sede = (CASAS[home.codigo] ?? CASAS[away.codigo])?.[i]
    // Since 0 means known all along, as the groups are fixed beforehand.
    agregar(`Group Stage - ${i + 1}`, horario[j]!, { equipo: home, desde: 0 }, { equipo: away, desde: 0 }, sede)
  }
}

export interface Fila {
  equipo: Equipo
  jugados: number
  ganados: number
  empatados: number
  perdidos: number
  favor: number
  contra: number
  puntos: number
  /** "W", "D" and "L", the last match first. */
  forma: string
}

/** The tables of the groups as they stand after the matches that are over at an instant. */
export function tablasEn(now: number): Fila[][] {
  // Keyed by the team objects of GRUPOS, the same ones the matches hold, and with a row for teams
  // that haven't played yet.
  const filas = new Map<Equipo, Fila>(
    GRUPOS.flat().map((equipo) => [
      equipo,
      { equipo, jugados: 0, ganados: 0, empatados: 0, perdidos: 0, favor: 0, contra: 0, puntos: 0, forma: '' },
    ]),
  )
  // A match counts from the very instant it ends; one in progress adds nothing.
  const jugados = partidos.filter((partido) => partido.ronda.startsWith('Group') && finDe(partido) <= now)
  for (const { equipos, juego } of jugados) {
    const marcador = marcadorDe(juego)
    for (const lado of ['home', 'away'] as const) {
      const fila = filas.get(equipos[lado].equipo)!
      const result = !juego.ganador ? 'D' : juego.ganador === lado ? 'W' : 'L'
      fila.jugados++
      fila.favor += marcador[lado]
      fila.contra += marcador[lado === 'home' ? 'away' : 'home']
      // Goes in front, which puts the last match first because partidos has a team's group matches
      // in order of time.
      fila.forma = result + fila.forma
      if (result === 'W') fila.ganados++
      else if (result === 'D') fila.empatados++
      else fila.perdidos++
      fila.puntos += { W: 3, D: 1, L: 0 }[result]
    }
  }
  // Sorts a new array, so GRUPOS keeps its order. Teams level on everything stay in that order
  // too.
  return GRUPOS.map((grupo) => grupo.map((equipo) => filas.get(equipo)!).sort(porPuntos))
}

/**
 * Points first, then goal difference, then goals scored. A team with 5 for and 2 against goes
 * before one with 3 for and 1 against on equal points, as 3 beats 2. It is a const, so tablasEn
 * can be called only after this line has run.
 */
const porPuntos = (a: Fila, b: Fila) =>
  b.puntos - a.puntos || b.favor - b.contra - (a.favor - a.contra) || b.favor - a.favor

// Knockout rounds

const finDeGrupos = Math.max(...partidos.map(finDe))
const finales = tablasEn(finDeGrupos)
const lugar = (place: number, group: string) => finales['ABCDEFGHIJKL'.indexOf(group)]![place - 1]!.equipo
/**
 * The eight best of the twelve in third place, best first, for the eight pairings in DIECISEISAVOS
 * that end in a bare 3.
 */
const terceros = finales
  .map((tabla) => tabla[2]!)
  .sort(porPuntos)
  .slice(0, 8)

/** The best third that did not play in this group. */
function tercero(group: string) {
  const own = GRUPOS['ABCDEFGHIJKL'.indexOf(group)]!
  // If only the third of this very group is left, findIndex gives -1 and the 0 takes it anyway.
  const at = Math.max(
    0,
    terceros.findIndex(({ equipo }) => !own.includes(equipo)),
  )
  // Taken out of the list, so no third plays twice; the order of the pairings decides who chooses
  // first.
  return terceros.splice(at, 1)[0]!.equipo
}

const enGrupos = (equipo: Equipo) => ({ equipo, desde: finDeGrupos })
/**
 * The team is known to play on only from the final whistle of the match it won.
 */
const ganador = (partido: Partido) => ({
  equipo: partido.equipos[partido.juego.ganador!].equipo,
  desde: finDe(partido),
})
const perdedor = (partido: Partido) => ({
  equipo: partido.equipos[partido.juego.ganador === 'home' ? 'away' : 'home'].equipo,
  desde: finDe(partido),
})

/**
 * 2A2B is the second of group A against the second of B, and 1E3 the winner of E against a third.
 * Neighbours here meet in the next round, so the order is the bracket.
 */
const DIECISEISAVOS = '2A2B 1E3 1F2C 1C2F 1I3 2E2I 1A3 1L3 1D3 1G3 2K2L 1H2J 1B3 1J2H 1K3 2D2G'.split(' ')
/**
 * Sixteen times, from 28 June to day 33, which is 3 July.
 */
const horario = kickoffs(28, [2, 3, 3, 3, 3, 2])
const dieciseisavos = DIECISEISAVOS.map((cruce, i) => {
  // Splits the code into characters; in 1E3 there is no fourth, so otherGroup is undefined and
  // tercero finds the rival.
  const [place, group, otherPlace, otherGroup] = cruce
  const rival = otherGroup ? lugar(Number(otherPlace), otherGroup) : tercero(group!)
  const sede = cruce.startsWith('1A') ? CIUDAD_DE_MEXICO : undefined
  return agregar('Round of 32', horario[i]!, enGrupos(lugar(Number(place), group!)), enGrupos(rival), sede)
})

/** Winners of neighbouring matches meet. */
const ronda = (name: string, previous: Partido[], times: number[], sede?: Sede) =>
  times.map((time, i) => agregar(name, time, ganador(previous[2 * i]!), ganador(previous[2 * i + 1]!), sede))

/**
 * Eight matches for sixteen winners, from day 34, 4 July. Each round must have half as many times
 * as the one before has matches.
 */
const octavos = ronda('Round of 16', dieciseisavos, kickoffs(34, [2, 2, 2, 2]))
const cuartos = ronda('Quarter-finals', octavos, [cdmx(39, '14:00'), cdmx(40, '14:00'), ...kickoffs(41, [2])])
const semis = ronda('Semi-finals', cuartos, [cdmx(44, '14:00'), cdmx(45, '14:00')])
// Comes before the final and so takes the id before it, 603 against 604.
agregar('3rd Place', cdmx(48, '15:00'), perdedor(semis[0]!), perdedor(semis[1]!))
ronda('Final', semis, [cdmx(49, '13:00')], NUEVA_YORK)

// Sorted in place once the rounds exist; matches that kick off together go by id.
partidos.sort((a, b) => a.inicio - b.inicio || a.id - b.id)

/**
 * In order of first kickoff, since a Set keeps the order in which values arrive; hence after the
 * sort.
 */
export const RONDAS = [...new Set(partidos.map((partido) => partido.ronda))]
