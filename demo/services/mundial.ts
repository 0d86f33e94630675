/*
 * Answers football queries from a scripted tournament, so that a match unfolds as the demo clock
 * moves. Handlers pick matches from `partidos` and pass them with `demo.now()` to builders such as
 * `fixtureOf` and `eventsOf`, which turn that instant into minutes since kickoff and hold back
 * whatever lies later. Standings, player figures and leaders are worked out anew for a request,
 * and nothing is stored between requests. Two further routes draw flags and crests as images.
 */
import sharp from 'sharp'
import { entrenadorDe, formacionDe, GRUPOS, plantillaDe } from '../content/mundial/equipos'
import { marcadorDe, type Marcador } from '../content/mundial/juego'
import { finDe, partidos, RONDAS, tablasEn, type Partido } from '../content/mundial/partidos'
import { drawCrest, drawFlag } from '../pictures/banderas'
import { dice } from '../pictures/draw'
import type { Service } from './context'

/**
 * Kickoffs and the clock are in milliseconds, while the moments inside a `juego` are in minutes
 * after kickoff; this converts between them.
 */
const MINUTE = 60_000
/**
 * The order matters: `statisticsOf` takes index 0 as home and 1 as away.
 */
const LADOS = ['home', 'away'] as const
const LIGA = { id: 1, season: 2026 }
/**
 * Null, unlike 0, tells the reader that a score doesn't exist yet.
 */
const NADA = { home: null, away: null }

/**
 * The kickoff instant counts as in play, the instant of `finDe` no longer does.
 */
const isInPlay = (partido: Partido, now: number) => partido.inicio <= now && now < finDe(partido)

/** How a match stands at an instant. */
function estadoDe({ inicio, juego }: Partido, now: number) {
  // Real minutes since kickoff, with fractions, and negative before it. This is not the match
  // minute, which comes out below as `elapsed`.
  const momento = (now - inicio) / MINUTE
  if (momento < 0) return { momento, short: 'NS', elapsed: null }
  // The first stretch that ends after `momento` wins, so `tramos` must be in order of time. A
  // moment equal to `hasta` already belongs to the next stretch.
  const tramo = juego.tramos.find(({ hasta }) => momento < hasta)
  if (!tramo) return { momento, short: juego.fin.estado, elapsed: juego.fin.estado === 'FT' ? 90 : 120 }
  // The minute stops at `tope` while the stretch runs on. With desde 60, minuto 46 and tope 90,
  // moment 75.5 gives 46 + 15 = 61, and moment 110 gives 90 rather than 96.
  const elapsed = Math.min(tramo.tope, tramo.minuto + Math.floor(momento - tramo.desde))
  return { momento, short: tramo.estado, elapsed }
}

/** Id 0 stands for a team that earlier matches have yet to decide. */
function equipoEn(partido: Partido, lado: 'home' | 'away', now: number) {
  // `desde` is the instant from which the team may be named. Filters by team go through here too,
  // so they don't give away a pairing early.
  const { equipo, desde } = partido.equipos[lado]
  return desde <= now ? { id: equipo.id, name: equipo.nombre, logo: '' } : { id: 0, name: '', logo: '' }
}

/**
 * `juego` holds the whole match from the start, so each score here is tied to the moment at which
 * it may be known.
 */
function fixtureOf(partido: Partido, now: number) {
  const { juego, inicio } = partido
  const { momento, short, elapsed } = estadoDe(partido, now)
  const hasBegun = momento >= 0
  // Half time is read from the end of the first stretch and full time from the end of the third,
  // so a `juego` needs at least three, in that order.
  const half = juego.tramos[0]!.hasta
  const full = juego.tramos[2]!.hasta
  const after = (end: number, score: Marcador) => (momento >= end ? score : NADA)
  // Extra time is reported as its own goals only, by subtraction: 2-1 in the end and 1-1 after
  // minute 90 give 1-0.
  const extra = marcadorDe(juego)
  const regular = marcadorDe(juego, { minuto: 90 })
  // The date leaves as "2026-06-11T19:00:00+00:00". The replacement finds its text only when
  // kickoff falls on a whole second, which also keeps `timestamp` an integer.
  return {
    fixture: {
      id: partido.id,
      date: new Date(inicio).toISOString().replace('.000Z', '+00:00'),
      timestamp: inicio / 1000,
      status: { short, elapsed },
      venue: partido.sede,
    },
    league: { ...LIGA, round: partido.ronda },
    teams: { home: equipoEn(partido, 'home', now), away: equipoEn(partido, 'away', now) },
    goals: hasBegun ? marcadorDe(juego, { momento }) : NADA,
    score: {
      halftime: after(half, marcadorDe(juego, { minuto: 45 })),
      fulltime: after(full, regular),
      extratime:
        juego.fin.estado === 'FT'
          ? NADA
          : after(juego.fin.momento, { home: extra.home - regular.home, away: extra.away - regular.away }),
      penalty: juego.penales ? after(juego.fin.momento, juego.penales) : NADA,
    },
  }
}

/**
 * `momento` decides when an event appears, while `minuto` and `agregado` are only what is
 * displayed. `playersAt` counts these same events, so its figures grow during a match.
 */
const eventsOf = (partido: Partido, now: number) =>
  partido.juego.jugadas
    .filter(({ momento }) => partido.inicio + momento * MINUTE <= now)
    .map((jugada) => ({
      time: { elapsed: jugada.minuto, extra: jugada.agregado },
      team: equipoEn(partido, jugada.lado, now),
      player: jugada.jugador,
      assist: jugada.asistencia,
      type: jugada.tipo,
      detail: jugada.detalle,
    }))

/** Teams hand in their lineups an hour before kickoff. */
function lineupsOf(partido: Partido, now: number) {
  if (now < partido.inicio - 60 * MINUTE) return []
  return LADOS.map((lado) => {
    const { equipo } = partido.equipos[lado]
    // The leading 1 is the goalkeeper's row, which a formation leaves out: "4-3-3" becomes 1, 4,
    // 3, 3.
    const rows = [1, ...formacionDe(equipo).split('-').map(Number)]
    // Row and place both count from 1. For "4-3-3" the list runs 1:1, then 2:1 to 2:4, 3:1 to 3:3
    // and 4:1 to 4:3.
    const grid = rows.flatMap((count, row) => Array.from({ length: count }, (_, i) => `${row + 1}:${i + 1}`))
    // Places are dealt by position in the squad list, and its first eleven start. That list must
    // therefore open with the starters, in the order of the grid; those beyond the grid get null.
    const players = plantillaDe(equipo).map(({ id, nombre, numero, posicion }, i) => ({
      player: { id, name: nombre, number: numero, pos: posicion, grid: grid[i] ?? null },
    }))
    return {
      team: equipoEn(partido, lado, now),
      coach: entrenadorDe(equipo),
      formation: formacionDe(equipo),
      startXI: players.slice(0, 11),
      substitutes: players.slice(11),
    }
  })
}

/**
 * Goals and cards come from the match's events; the other figures are made up from team strength,
 * time played and dice.
 */
function statisticsOf(partido: Partido, now: number) {
  const { momento } = estadoDe(partido, now)
  if (momento < 1) return []
  const { juego, equipos } = partido
  // Progress reaches 1 at the end of normal time and stays there, so extra time doesn't raise it
  // further.
  const progress = Math.min(1, momento / juego.tramos[2]!.hasta)
  const jugadas = juego.jugadas.filter((jugada) => jugada.momento <= momento)
  // Strengths of 80 and 60 give a share of 0.571 and a possession of 100 * (0.3 + 0.229), rounded
  // to 53. The away side gets the remaining 47, so the two add up to 100.
  const share = equipos.home.equipo.fuerza / (equipos.home.equipo.fuerza + equipos.away.equipo.fuerza)
  const possession = Math.round(100 * (0.3 + 0.4 * share))

  return LADOS.map((lado, i) => {
    // Doubling the id leaves room for both sides: match 7 uses 14 and 15, and no other match
    // shares them.
    const roll = dice(partido.id * 2 + i)
    const own = i ? 1 - share : share
    // `atMost` is a scale and not a ceiling: at full progress, an own share of 0.6 and a roll of
    // 1.2 give 1.32 times its value. Each call rolls again, so a figure needed twice has to be
    // kept in a constant.
    const soFar = (atMost: number) => Math.round(progress * atMost * (0.5 + own) * roll(0.4, 1.4))
    const cards = (detail: RegExp) =>
      jugadas.filter((jugada) => jugada.lado === lado && jugada.tipo === 'Card' && detail.test(jugada.detalle)).length
    const goals = marcadorDe(juego, { momento })[lado]
    // Goals are added to the rolled shots, so that a side doesn't show fewer shots on goal than
    // goals.
    const onGoal = goals + soFar(5)
    const offGoal = soFar(6)
    const blocked = soFar(4)
    const total = onGoal + offGoal + blocked
    // Goals set the lower limit here as well: 3 goals in 4 shots give 3, although 62% of 4 rounds
    // to 2.
    const inside = Math.max(goals, Math.round(total * 0.62))
    const passes = soFar(520)
    const accurate = Math.round(passes * roll(0.74, 0.9))
    // Without passes the percentage is null, which avoids a division by zero. No red cards also
    // gives null, whereas no yellow cards gives 0.
    return {
      team: equipoEn(partido, lado, now),
      statistics: [
        ['Shots on Goal', onGoal],
        ['Shots off Goal', offGoal],
        ['Total Shots', total],
        ['Blocked Shots', blocked],
        ['Shots insidebox', inside],
        ['Shots outsidebox', total - inside],
        ['Fouls', soFar(14)],
        ['Corner Kicks', soFar(7)],
        ['Offsides', soFar(3)],
        ['Ball Possession', `${i ? 100 - possession : possession}%`],
        ['Yellow Cards', cards(/yellow/i)],
        ['Red Cards', cards(/red|second/i) || null],
        ['Goalkeeper Saves', soFar(5)],
        ['Total passes', passes],
        ['Passes accurate', accurate],
        ['Passes %', passes ? `${Math.round((100 * accurate) / passes)}%` : null],
      ].map(([type, value]) => ({ type, value })),
    }
  })
}

/**
 * Rank and group letter both come from positions, so the rows must arrive sorted and the tables in
 * the order A to L.
 */
const standingsAt = (now: number) =>
  tablasEn(now).map((tabla, i) =>
    tabla.map((fila, place) => ({
      rank: place + 1,
      team: { id: fila.equipo.id, name: fila.equipo.nombre, logo: '' },
      points: fila.puntos,
      goalsDiff: fila.favor - fila.contra,
      group: `Group ${'ABCDEFGHIJKL'[i]}`,
      form: fila.forma,
      status: 'same',
      all: {
        played: fila.jugados,
        win: fila.ganados,
        draw: fila.empatados,
        lose: fila.perdidos,
        goals: { for: fila.favor, against: fila.contra },
      },
    })),
  )

const POSITIONS = { G: 'Goalkeeper', D: 'Defender', M: 'Midfielder', F: 'Attacker' }

/** Every player with what they have done in the tournament so far. */
function playersAt(now: number) {
  // The events are gathered once for the whole tournament and then counted per player.
  const events = partidos.flatMap((partido) => eventsOf(partido, now))
  const goals = events.filter(({ type }) => type === 'Goal')
  const cards = events.filter(({ type }) => type === 'Card')
  return GRUPOS.flat().flatMap((equipo) =>
    plantillaDe(equipo).map(({ id, nombre, posicion }) => {
      // Any card whose detail isn't exactly "Yellow Card" counts as red below. The age is derived
      // from the id and lies between 19 and 35: id 40 gives 19 + 6 = 25.
      const own = cards.filter(({ player }) => player.id === id)
      return {
        player: { id, name: nombre, age: 19 + (id % 17), nationality: equipo.nombre, photo: null },
        statistics: [
          {
            team: { id: equipo.id, name: equipo.nombre, logo: '' },
            games: { position: POSITIONS[posicion] },
            goals: {
              total: goals.filter(({ player }) => player.id === id).length,
              assists: goals.filter(({ assist }) => assist.id === id).length,
            },
            cards: {
              yellow: own.filter(({ detail }) => detail === 'Yellow Card').length,
              red: own.filter(({ detail }) => detail !== 'Yellow Card').length,
            },
          },
        ],
      }
    }),
  )
}

const RANKED = 20

/** The players who lead by one of their figures. */
function leadersAt(now: number, figure: 'total' | 'assists') {
  const of = ({ statistics: [first] }: ReturnType<typeof playersAt>[number]) => first!.goals[figure]
  // Players at zero drop out first, so the list can be shorter than `RANKED`. Equal figures keep
  // the order of groups and squads, because the sort is stable.
  return playersAt(now)
    .filter((player) => of(player) > 0)
    .sort((a, b) => of(b) - of(a))
    .slice(0, RANKED)
}

/**
 * Gives a list of one coach, or an empty one for an unknown team. A missing `teamId` arrives as
 * NaN, which equals no id.
 */
function coachOf(teamId: number) {
  const equipo = GRUPOS.flat().find(({ id }) => id === teamId)
  if (!equipo) return []
  const { id, name } = entrenadorDe(equipo)
  // The first word is the first name and the rest the last name, which stays empty for a single
  // word.
  const [firstname, ...lastname] = name.split(' ')
  const person = { id, name, firstname, lastname: lastname.join(' ') }
  return [{ ...person, age: 45 + (id % 20), nationality: equipo.nombre, photo: null }]
}

interface FixturesQuery {
  leagueId: number
  season: number
  date?: string
  teamId?: number
  round?: string
}

/** World Cup service, with its flags and crests. */
export const mundial: Service = (app, demo) => {
  // By default Fastify turns the query's text into integers from this schema, and the strict
  // comparisons in `isOurs` and the team filter need that. A malformed date is refused before the
  // handler runs.
  const tournament = {
    type: 'object',
    required: ['leagueId', 'season'],
    properties: {
      leagueId: { type: 'integer' },
      season: { type: 'integer' },
      date: { type: 'string', pattern: '^\\d{4}-\\d\\d-\\d\\d$' },
      teamId: { type: 'integer' },
      round: { type: 'string' },
    },
  }
  const answer = (data: unknown[]) => ({ ok: true, data })
  const fixtures = (list: Partido[]) => answer(list.map((partido) => fixtureOf(partido, demo.now())))
  // Another league or season gets an empty list, not an error.
  const isOurs = ({ leagueId, season }: FixturesQuery) => leagueId === LIGA.id && season === LIGA.season

  app.register(
    async (api) => {
      api.get<{ Querystring: FixturesQuery }>('/fixtures', { schema: { querystring: tournament } }, ({ query }) => {
        const { date, teamId, round } = query
        const now = demo.now()
        // The filters given must all hold. A `teamId` of 0 counts as no filter, so undecided teams
        // can't be searched for.
        return fixtures(
          partidos.filter(
            (partido) =>
              isOurs(query) &&
              // The service files matches by their UTC date.
              (!date || new Date(partido.inicio).toISOString().startsWith(date)) &&
              (!teamId || LADOS.some((lado) => equipoEn(partido, lado, now).id === teamId)) &&
              (!round || partido.ronda === round),
          ),
        )
      })
      // Fastify prefers fixed paths to parameters, so "live" and "batch" don't end up as an `:id`.
      api.get('/fixtures/live', () => fixtures(partidos.filter((partido) => isInPlay(partido, demo.now()))))
      api.get<{ Querystring: { ids?: string } }>('/fixtures/batch', ({ query: { ids = '' } }, reply) => {
        // Repeated ids count towards the limit, but a match comes back once, and in the order of
        // `partidos` rather than that of the request.
        const asked = ids.split('-').map(Number)
        if (asked.length > 20) return reply.code(400).send({ ok: false, error: 'At most 20 ids' })
        return fixtures(partidos.filter(({ id }) => asked.includes(id)))
      })

      // An unknown id yields an empty list, so the routes below answer with empty data instead of
      // a 404.
      const one = (id: string) => partidos.filter((partido) => partido.id === Number(id))
      api.get<{ Params: { id: string } }>('/fixtures/:id', ({ params }) => fixtures(one(params.id)))
      // The keys become the last part of the address, and each function must accept a match and an
      // instant.
      const reports = { events: eventsOf, lineups: lineupsOf, statistics: statisticsOf }
      for (const [name, report] of Object.entries(reports)) {
        api.get<{ Params: { id: string } }>(`/fixtures/:id/${name}`, ({ params }) =>
          answer(one(params.id).flatMap((partido): unknown[] => report(partido, demo.now()))),
        )
      }

      api.get<{ Querystring: FixturesQuery }>('/standings', { schema: { querystring: tournament } }, ({ query }) =>
        answer(isOurs(query) ? [{ league: { ...LIGA, standings: standingsAt(demo.now()) } }] : []),
      )
      api.get('/rounds', () => answer(RONDAS))

      api.get<{ Querystring: { teamAId?: string; teamBId?: string; last?: string } }>('/headtohead', ({ query }) => {
        const { teamAId, teamBId, last } = query
        const now = demo.now()
        const wanted = [Number(teamAId), Number(teamBId)]
        // Only finished matches count, and both sides must be among the wanted teams, whichever
        // was at home.
        const met = partidos
          .filter(
            (partido) =>
              finDe(partido) <= now && LADOS.every((lado) => wanted.includes(equipoEn(partido, lado, now).id)),
          )
          .sort((a, b) => b.inicio - a.inicio)
        // A missing, zero or non-numeric `last` becomes undefined, which makes `slice` return the
        // whole list.
        return fixtures(met.slice(0, Number(last) || undefined))
      })
      api.get('/players/topscorers', () => answer(leadersAt(demo.now(), 'total')))
      api.get('/players/topassists', () => answer(leadersAt(demo.now(), 'assists')))
      api.get<{ Querystring: { teamId?: string } }>('/players', ({ query }) =>
        answer(playersAt(demo.now()).filter(({ statistics: [first] }) => first!.team.id === Number(query.teamId))),
      )
      api.get<{ Querystring: { teamId?: string } }>('/coachs', ({ query }) => answer(coachOf(Number(query.teamId))))
    },
    { prefix: '/api/sports/football' },
  )

  // Seven days of 86,400 seconds.
  const forAWeek = 'public, max-age=604800'
  app.get<{ Params: { file: string } }>('/medios/flags/:file', ({ params: { file } }, reply) => {
    const flag = drawFlag(file.replace(/\.svg$/, ''))
    if (!flag) return reply.code(404).send({ error: `There is no flag "${file}"` })
    return reply.type('image/svg+xml').header('cache-control', forAWeek).send(flag)
  })
  app.get<{ Params: { file: string } }>('/medios/football/teams/:file', async ({ params: { file } }, reply) => {
    const id = Number(file.replace(/\.png$/, ''))
    // Written as a negation so that NaN, from a name that isn't a number, is refused along with 0
    // and negatives.
    if (!(id > 0)) return reply.code(404).send({ error: `There is no crest "${file}"` })
    const crest = await sharp(Buffer.from(drawCrest(id)))
      .png()
      .toBuffer()
    return reply.type('image/png').header('cache-control', forAWeek).send(crest)
  })
}
