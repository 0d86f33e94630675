import { render, screen } from '@testing-library/react-native'
import { makeFixture } from '../../../test/makeFixture'
import { MatchCard } from './MatchCard'

it.each([
  [{ status: 'NS' }, ['13:00', 'Ronda 1']],
  [{ status: '1H', elapsed: 23, goals: [1, 0] }, ['1 - 0', 'EN VIVO', "23'"]],
  [{ status: '2H', goals: [null, 2] }, ['- - 2', 'EN VIVO']],
  [{ status: 'HT', goals: [1, 1] }, ['1 - 1', 'Medio Tiempo']],
  [{ status: 'BT', goals: [1, 1] }, ['1 - 1', '13:00']],
  [{ status: 'AET', goals: [2, 1], fulltime: [1, 1] }, ['2 - 1', 'Final (P.E.)']],
  [{ status: 'PST', goals: [0, 0] }, ['Pospuesto']],
  [{ status: 'AWD', fulltime: [3, 0] }, ['Resultado administrativo']],
] as const)('tells of a match %j: %j', (given, texts) => {
  render(<MatchCard fixture={makeFixture(given as object)} />)
  for (const text of texts) expect(screen.getByText(text)).toBeOnTheScreen()
  const hasScore = texts[0].includes(' - ')
  expect(screen.queryAllByText(/^[\d-] - [\d-]$/)).toHaveLength(hasScore ? 1 : 0)
})
