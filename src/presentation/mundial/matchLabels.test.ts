import { getMatchEventIcon, getVarDetailLabel } from './matchLabels'

it.each([
  ['Card', 'Second Yellow card', '🟨🟥'],
  ['Card', 'Red Card', '🟥'],
  ['Card', undefined, '🟨'],
  ['Goal', 'Penalty', '⚽'],
  ['goal', 'Penalty', '•'],
])('marks %s, "%s" with %s', (type, detail, icon) => expect(getMatchEventIcon(type, detail)).toBe(icon))

it('translates what the video referee decided, part by part', () => {
  expect(getVarDetailLabel('Goal  Disallowed -offside')).toBe('Gol anulado - Fuera de lugar')
  expect(getVarDetailLabel('Penalty confirmed - Pitch invasion - ')).toBe('Penal confirmado - Pitch invasion')
})
