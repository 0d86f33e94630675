/*
 * Plays a whole match in advance and returns it as stretches of time, a list of events and an
 * ending. jugar settles the goals first, from a script or from dice, because they decide whether
 * extra time and penalties follow. tramosDe then lays out the stretches, and narrar places the
 * events in them and gives them players. One seeded dice function runs through all of it, so the
 * same id, teams and options give the same match, and the order of the draws is part of the
 * result. marcadorDe reads the score back from the events.
 */
import { dice, pick } from '../../pictures/draw'
import { plantillaDe, type Equipo, type Jugador } from './equipos'

export type Lado = 'home' | 'away'

/** A stretch of a match. Minutes from kickoff are by the wall clock, breaks included. */
interface Tramo {
  estado: '1H' | 'HT' | '2H' | 'BT' | 'ET' | 'P'
  desde: number
  hasta: number
  /** What the match clock says at its start, and where it stops while the referee adds time. */
  minuto: number
  /**
   * Equal to minuto in breaks and penalties, where the match clock stands still; momentoDe tells
   * breaks from play by this.
   */
  tope: number
}

interface Persona {
  id: number | null
  name: string | null
}

/**
 * For a substitution, jugador is the one who leaves and asistencia the one who comes on.
 */
export interface Jugada {
  /** Minutes from kickoff by the wall clock. */
  momento: number
  minuto: number
  agregado: number | null
  lado: Lado
  tipo: 'Goal' | 'Card' | 'subst' | 'Var'
  detalle: string
  jugador: Persona
  asistencia: Persona
}

export type Marcador = Record<Lado, number>

/** A whole match, known to the newspaper before it is played. */
export interface Juego {
  /**
   * Without gaps: each starts where the one before it ends.
   */
  tramos: Tramo[]
  jugadas: Jugada[]
  fin: { estado: 'FT' | 'AET' | 'PEN'; momento: number }
  /**
   * Present only when the match ends in PEN. These goals are not among the events, so marcadorDe
   * still gives a level score.
   */
  penales?: Marcador
  /**
   * Missing after a draw, which happens only when the match need not have a winner.
   */
  ganador?: Lado
}

/** What is settled beforehand: added minutes of the halves, and who scores when. */
export interface Guion {
  agregados?: [number, number]
  goles: [minuto: number, lado: Lado][]
}

const LADOS = ['home', 'away'] as const
const NADIE: Persona = { id: null, name: null }
const personaDe = ({ id, nombre }: Jugador): Persona => ({ id, name: nombre })

/** The goals up to a moment, or up to a minute of the match clock. */
export function marcadorDe({ jugadas }: Juego, { momento = Infinity, minuto = Infinity } = {}): Marcador {
  // Both limits are inclusive, and one left out is Infinity, so without limits this is the final
  // score.
  const goles = jugadas.filter(
    (jugada) => jugada.tipo === 'Goal' && jugada.momento <= momento && jugada.minuto <= minuto,
  )
  return {
    home: goles.filter(({ lado }) => lado === 'home').length,
    away: goles.filter(({ lado }) => lado === 'away').length,
  }
}

/**
 * Added minutes lengthen the halves by the wall clock only. With [3, 5] the first half runs from 0
 * to 48, the break to 63 and the second half to 113; extra time, if played, then ends at 153.
 */
function tramosDe([primero, segundo]: [number, number], conTiemposExtra: boolean): Tramo[] {
  const lengths: [Tramo['estado'], number, number, number][] = [
    ['1H', 45 + primero, 1, 45],
    ['HT', 15, 45, 45],
    ['2H', 45 + segundo, 46, 90],
  ]
  if (conTiemposExtra) lengths.push(['BT', 5, 90, 90], ['ET', 16, 91, 105], ['BT', 2, 105, 105], ['ET', 17, 106, 120])
  let desde = 0
  return lengths.map(([estado, length, minuto, tope]) => {
    const tramo = { estado, desde, hasta: desde + length, minuto, tope }
    desde += length
    return tramo
  })
}

/** When a minute of the match clock is played. */
function momentoDe(tramos: Tramo[], minuto: number, agregado = 0) {
  // Skips the breaks and takes the first stretch of play whose clock reaches the minute, so 45
  // belongs to the first half and 46 to the second.
  const tramo = tramos.find((entry) => entry.minuto !== entry.tope && minuto <= entry.tope) ?? tramos.at(-1)!
  // The half puts an event in the middle of its minute. With added time [3, 5], minute 55 falls at
  // 63 + (55 - 46) + 0.5 = 72.5.
  return tramo.desde + (minuto - tramo.minuto) + agregado + 0.5
}

/**
 * An event before it has a moment and players, which narrar adds.
 */
interface Intento {
  minuto: number
  agregado?: number
  lado: Lado
  tipo: Jugada['tipo']
}

/** Plays a match, the same way each time it is asked for. */
export function jugar(
  id: number,
  equipos: Record<Lado, Equipo>,
  { aMuerte = false, guion }: { aMuerte?: boolean; guion?: Guion },
): Juego {
  const roll = dice(id)
  // Both ends can come up: whole(0, 1) draws from 0 up to 2 and rounds down.
  const whole = (from: number, to: number) => Math.floor(roll(from, to + 1))
  const agregados = guion?.agregados ?? [whole(1, 4), whole(3, 7)]

  const expected = (lado: Lado) => {
    const [own, other] = lado === 'home' ? LADOS : ([...LADOS].reverse() as [Lado, Lado])
    // Equal teams expect 1.25 goals each. A 10 against a 2 would expect about 5.3, so the cap of
    // 3.5 applies.
    return Math.min(3.5, 1.25 * (equipos[own].fuerza / equipos[other].fuerza) ** 0.9)
  }
  const goalsOf = (lado: Lado) => {
    let count = -1
    // Knuth's way to draw a Poisson number: multiply random numbers until the product falls to
    // e^-expected. The first pass always counts, as p starts at 1, hence the start at -1.
    for (let p = 1; p > Math.exp(-expected(lado)); p *= roll()) count++
    return Array.from({ length: Math.max(0, count) }, () => ({ minuto: whole(3, 90), lado, tipo: 'Goal' as const }))
  }
  const goles: Intento[] = guion
    ? guion.goles.map(([minuto, lado]) => ({ minuto, lado, tipo: 'Goal' }))
    : LADOS.flatMap(goalsOf)

  const difference = (list: Intento[]) => list.reduce((sum, { lado }) => sum + (lado === 'home' ? 1 : -1), 0)
  // Extra time depends on the score at 90 minutes alone. A script with goals at 33 for away and 71
  // and 104 for home is level at 90, so it gets extra time and the last goal decides it.
  const conTiemposExtra = aMuerte && difference(goles.filter(({ minuto }) => minuto <= 90)) === 0
  if (conTiemposExtra && !guion && roll() < 0.5)
    goles.push({ minuto: whole(94, 118), lado: pick(LADOS, whole(0, 1)), tipo: 'Goal' })
  // Still level with the extra-time goal included, if there was one.
  const conPenales = conTiemposExtra && difference(goles) === 0

  const intentos: Intento[] = [
    ...goles,
    ...LADOS.flatMap((lado): Intento[] => [
      ...Array.from({ length: whole(0, 3) }, (): Intento => ({ minuto: whole(12, 89), lado, tipo: 'Card' })),
      ...Array.from({ length: whole(3, 5) }, (): Intento => ({ minuto: whole(56, 86), lado, tipo: 'subst' })),
    ]),
    ...(roll() < 0.3 ? [{ minuto: whole(20, 80), lado: pick(LADOS, whole(0, 1)), tipo: 'Var' as const }] : []),
  ]
  // Falls within the match, since drawn added time for the second half is at least 3 minutes.
  if (!guion && roll() < 0.4) intentos.push({ minuto: 90, agregado: 2, lado: pick(LADOS, whole(0, 1)), tipo: 'Card' })

  const tramos = tramosDe(agregados, conTiemposExtra)
  const jugadas = narrar(equipos, tramos, intentos, roll)
  const end = tramos.at(-1)!.hasta
  if (!conPenales) {
    // Undefined is possible only without aMuerte: a level knockout match has gone on to penalties.
    const ganador = difference(goles) > 0 ? 'home' : difference(goles) < 0 ? 'away' : undefined
    return { tramos, jugadas, ganador, fin: { estado: conTiemposExtra ? 'AET' : 'FT', momento: end } }
  }
  const ganador = pick(LADOS, whole(0, 1))
  const penales = { home: 4, away: 4, [ganador]: 5 } as Marcador
  // Added after narrar has run, so no event can land in the shoot-out.
  tramos.push({ estado: 'P', desde: end, hasta: end + 11, minuto: 120, tope: 120 })
  return { tramos, jugadas, ganador, penales, fin: { estado: 'PEN', momento: end + 11 } }
}

/** Gives each event its players: nobody scores from the bench, nor after a red card. */
function narrar(
  equipos: Record<Lado, Equipo>,
  tramos: Tramo[],
  intentos: Intento[],
  roll: (from?: number, to?: number) => number,
) {
  // Slices are copies, so substitutions and red cards don't touch the stored squads.
  const cancha = { home: plantillaDe(equipos.home).slice(0, 11), away: plantillaDe(equipos.away).slice(0, 11) }
  // Starts at 12 to leave out the second goalkeeper at index 11. That leaves ten players for at
  // most five substitutions.
  const banca = { home: plantillaDe(equipos.home).slice(12), away: plantillaDe(equipos.away).slice(12) }
  const amonestados = new Set<number>()

  const jugadas = intentos.map((intento) => ({
    ...intento,
    momento: momentoDe(tramos, intento.minuto, intento.agregado),
  }))
  // Events must be handled in order of time, because each substitution or dismissal changes who is
  // on the pitch for the next.
  return jugadas
    .sort((a, b) => a.momento - b.momento)
    .map(({ tipo, lado, minuto, momento, agregado = null }): Jugada => {
      const campo = cancha[lado].filter(({ posicion }) => posicion !== 'G')
      const atacantes = campo.filter(({ posicion }) => posicion !== 'D')
      const jugador = pick(tipo === 'Goal' ? atacantes : campo, roll(0, 20))
      const base = { momento, minuto, agregado, lado, tipo, jugador: personaDe(jugador), asistencia: NADIE }

      if (tipo === 'Goal') {
        const otro = pick(campo, roll(0, 20))
        const isPenalty = roll() < 0.12
        // No assist for a penalty, nor when the draw gives the scorer himself.
        const asistencia = otro === jugador || isPenalty ? NADIE : personaDe(otro)
        return { ...base, detalle: isPenalty ? 'Penalty' : 'Normal Goal', asistencia }
      }
      if (tipo === 'subst') {
        const entra = banca[lado].shift()!
        // The newcomer takes over the position of the one he replaces, so the lines keep their
        // numbers.
        cancha[lado] = cancha[lado].map((other) =>
          other === jugador ? { ...entra, posicion: jugador.posicion } : other,
        )
        // Counts a side's substitutions from 1: after the first, nine are left on the bench and 10
        // - 9 = 1.
        return { ...base, detalle: `Substitution ${10 - banca[lado].length}`, asistencia: personaDe(entra) }
      }
      if (tipo === 'Var') return { ...base, detalle: 'Goal Disallowed - offside' }

      const isSecond = amonestados.has(jugador.id)
      // A second yellow sends the player off without a draw; otherwise a first card is red 6 times
      // in 100.
      const isOff = isSecond || roll() < 0.06
      amonestados.add(jugador.id)
      if (isOff) cancha[lado] = cancha[lado].filter((other) => other !== jugador)
      return { ...base, detalle: isSecond ? 'Second Yellow card' : isOff ? 'Red Card' : 'Yellow Card' }
    })
}
