import type { NotaSummary } from '@/domain/entities/nota'

const SHOWN = 5

/** The newest notes of the section that is named, or of all when it has none. */
export function filterMinutoxMinuto(name: string, notas: NotaSummary[] = []) {
  const wanted = name.toLowerCase()
  const ofSection = notas.filter(({ section = '' }) => section.toLowerCase().includes(wanted))
  return (ofSection.length ? ofSection : notas).slice(0, SHOWN)
}
