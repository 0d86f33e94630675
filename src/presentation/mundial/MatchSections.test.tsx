import { fireEvent, render, screen } from '@testing-library/react-native'
import type { FixtureEvent, FixtureLineup, FixtureStatistics } from '@/domain/entities/mundial'
import { MatchSections } from './MatchSections'

const person = (name: string | null) => ({ id: null, name })
const event = (type: string, detail: string, assist: string | null = null): FixtureEvent => ({
  time: { elapsed: 45, extra: 2 },
  team: { id: 16, name: 'México' },
  player: person('V. Rentería'),
  assist: person(assist),
  type,
  detail,
})
const lineup: FixtureLineup = {
  team: { id: 16, name: 'México' },
  coach: person(null),
  formation: null,
  startXI: [{ id: 1, name: 'H. Valdivieso', number: 1, pos: 'G', grid: '1:1' }],
  substitutes: [],
}
const statistics = (entries: [string, string | number | null][]): FixtureStatistics => ({
  team: { id: 1, name: '' },
  statistics: entries.map(([type, value]) => ({ type, value })),
})
const open = (section: string) => fireEvent.press(screen.getByText(section))

it('tells what happened, who plays and how both teams compare', () => {
  render(
    <MatchSections
      events={[event('Goal', 'Normal Goal', 'V. Quintanar'), event('Var', 'Goal Disallowed - offside')]}
      lineups={[lineup]}
      statistics={[
        statistics([
          ['Ball Possession', '54%'],
          ['Red Cards', 0],
          ['Expected goals', null],
        ]),
        statistics([
          ['Ball Possession', '46%'],
          ['Red Cards', 1],
        ]),
      ]}
    />,
  )
  expect(screen.getByText('Asistencia: V. Quintanar')).toBeOnTheScreen()
  expect(screen.getByText('VAR: Gol anulado - Fuera de lugar')).toBeOnTheScreen()

  open('Alineaciones')
  expect(screen.getByText('1. H. Valdivieso')).toBeOnTheScreen()
  expect(screen.queryByText('Suplentes')).toBeNull()

  open('Stats')
  for (const text of ['54%', 'Posesion', '46%', '0', '1', 'Expected goals']) {
    expect(screen.getByText(text)).toBeOnTheScreen()
  }
  expect(screen.getAllByText('-')).toHaveLength(2)
})

it('says what is not there yet', () => {
  render(<MatchSections events={[]} lineups={[]} statistics={[statistics([])]} />)
  expect(screen.getByText('Sin eventos registrados aún.')).toBeOnTheScreen()
  open('Alineaciones')
  expect(screen.getByText('Alineaciones no disponibles aún.')).toBeOnTheScreen()
  open('Stats')
  expect(screen.getByText('Estadísticas no disponibles aún.')).toBeOnTheScreen()
})
