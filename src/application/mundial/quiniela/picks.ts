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

const isSamePick = (one: GroupPrediction, other: GroupPrediction | undefined) =>
  PLACES.every((place) => one[place] === (other?.[place] ?? ''))

/** The picks of the groups that the reader has changed since they were saved. */
export const unsavedPicks = (picks: GroupPrediction[], saved: GroupPrediction[]) =>
  picks.filter((pick) => !isSamePick(pick, pickOf(saved, pick.group)))

/** The picks that the service holds, except for groups that the reader has changed and not saved yet. */
export function withUnsaved(saved: GroupPrediction[], unsaved: GroupPrediction[]) {
  const begun = unsaved.filter(({ group }) => !pickOf(saved, group))
  return [...saved.map((pick) => pickOf(unsaved, pick.group) ?? pick), ...begun]
}

export const isGroupComplete = (picks: GroupPrediction[], letter: string) => {
  const pick = pickOf(picks, letter)
  return PLACES.every((place) => pick?.[place])
}

export const countComplete = (picks: GroupPrediction[]) =>
  GROUP_LETTERS.filter((letter) => isGroupComplete(picks, letter)).length
