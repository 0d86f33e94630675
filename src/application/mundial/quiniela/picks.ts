import type { GroupPrediction } from '@/domain/entities/quiniela'

export const GROUP_LETTERS = [...'ABCDEFGHIJKL']

const PLACES = ['first', 'second', 'third'] as const
/** From 1. */
export type Place = 1 | 2 | 3

export const pickOf = (picks: GroupPrediction[], letter: string) => picks.find(({ group }) => group === letter)

export function placeOf(pick: GroupPrediction | undefined, code: string): Place | null {
  const index = PLACES.findIndex((place) => pick?.[place] === code)
  return index < 0 ? null : ((index + 1) as Place)
}

/** The group's picks with a team at a place, or at none. A team has one place, and a place one team. */
export function withTeamAt(picks: GroupPrediction[], letter: string, code: string, place: Place | null) {
  const pick = { ...(pickOf(picks, letter) ?? { group: letter, first: '', second: '', third: '' }) }
  for (const name of PLACES) if (pick[name] === code) pick[name] = ''
  const chosen = place && PLACES[place - 1]
  if (chosen) pick[chosen] = code
  return pick
}

export const isGroupComplete = (picks: GroupPrediction[], letter: string) => {
  const pick = pickOf(picks, letter)
  return PLACES.every((place) => pick?.[place])
}

export const countComplete = (picks: GroupPrediction[]) =>
  GROUP_LETTERS.filter((letter) => isGroupComplete(picks, letter)).length
