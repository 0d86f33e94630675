import { groupsToSend } from './quinielaApiService'

it('fills free places from the table, and leaves out groups that were not begun', () => {
  const tables = [['ARG', 'MEX', 'BRA', 'FRA']]
  const picks = [
    { group: 'A', first: '', second: 'MEX', third: '' },
    { group: 'B', first: '', second: '', third: 'SUI' },
    { group: 'C', first: 'BRA', second: '', third: 'HAI' },
  ]
  expect(groupsToSend(picks, tables)).toEqual({ 'Group A': ['MEX', 'ARG', 'BRA'], 'Group C': ['BRA', 'HAI'] })
})
