import { colors } from '@/presentation/theme/colors'

/** By a piece of the show's title. */
const SHOWS: [piece: string, color: string][] = [
  ['la mesa', colors.podcastLaMesa],
  ['dinero claro', colors.podcastDineroClaro],
  ['tiempo extra', colors.podcastTiempoExtra],
  ['sobremesa', colors.podcastSobremesa],
  ['crónica nocturna', colors.podcastCronicaNocturna],
  ['pantalla abierta', colors.podcastPantallaAbierta],
]

export const getPodcastBaseColor = (title = '') =>
  SHOWS.find(([piece]) => title.toLowerCase().includes(piece))?.[1] ?? colors.azulTrevandal

/** From top to bottom, over black: the text on it is white. */
export function getPodcastGradient(title?: string) {
  const color = getPodcastBaseColor(title)
  const veiled = `${color}cc`
  return {
    colors: [veiled, color, veiled],
    locations: [0, 0.5, 1],
    start: { x: 0, y: 0 },
    end: { x: 0, y: 1 },
  } as const
}
