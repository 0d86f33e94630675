import { entryOf } from '@/shared/utils/read'

/** What the football data service says in English. */

export const MATCH_STAT_LABEL_ES: Record<string, string> = {
  'Shots on Goal': 'Tiros a gol',
  'Shots off Goal': 'Tiros desviados',
  'Total Shots': 'Tiros totales',
  'Blocked Shots': 'Tiros bloqueados',
  'Shots insidebox': 'Tiros dentro del area',
  'Shots outsidebox': 'Tiros fuera del area',
  Fouls: 'Faltas',
  'Corner Kicks': 'Tiros de esquina',
  Offsides: 'Fuera de lugar',
  'Ball Possession': 'Posesion',
  'Yellow Cards': 'Tarjetas amarillas',
  'Red Cards': 'Tarjetas rojas',
  'Goalkeeper Saves': 'Atajadas',
  'Total passes': 'Pases totales',
  'Passes accurate': 'Pases precisos',
  'Passes %': 'Precision de pases',
}

export const VAR_DETAIL_LABEL_ES: Record<string, string> = {
  'goal cancelled': 'Gol anulado',
  'goal disallowed': 'Gol anulado',
  'goal confirmed': 'Gol confirmado',
  'penalty awarded': 'Penal concedido',
  'penalty cancelled': 'Penal anulado',
  'penalty confirmed': 'Penal confirmado',
  'penalty not awarded': 'Penal no concedido',
  'card upgrade': 'Cambio de tarjeta',
  'card reviewed': 'Tarjeta revisada',
  'red card cancelled': 'Tarjeta roja anulada',
  'red card confirmed': 'Tarjeta roja confirmada',
  foul: 'Falta',
  handball: 'Mano',
  offside: 'Fuera de lugar',
}

const EVENT_ICONS: Record<string, string> = { Goal: '⚽', subst: '🔄', Var: '📺' }

export function getMatchEventIcon(type: string, detail = '') {
  if (type !== 'Card') return entryOf(EVENT_ICONS, type) ?? '•'
  if (/second yellow/i.test(detail)) return '🟨🟥'
  return /red/i.test(detail) ? '🟥' : '🟨'
}

export const getMatchStatLabel = (type: string) => entryOf(MATCH_STAT_LABEL_ES, type) ?? type

/** "Goal Disallowed - offside" → "Gol anulado - Fuera de lugar" */
export const getVarDetailLabel = (detail: string) =>
  detail
    .split('-')
    .map((part) => part.trim())
    .filter(Boolean)
    .map((part) => entryOf(VAR_DETAIL_LABEL_ES, part.toLowerCase().replace(/\s+/g, ' ')) ?? part)
    .join(' - ')
