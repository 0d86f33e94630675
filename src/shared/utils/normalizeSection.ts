const LABELS = new Map(
  Object.entries({
    nacion: 'NACIÓN',
    deportes: 'DEPORTES',
    estados: 'ESTADOS',
    mundo: 'MUNDO',
    opinion: 'OPINIÓN',
    cultura: 'CULTURA',
    cartera: 'ECONOMÍA',
    quorvix: 'QUORVIX',
    espectaculos: 'ESPECTÁCULOS',
    carton: 'CARTONES',
    'quor vix': 'QUORVIX',
    'quorvix especial': 'QUORVIX',
    kestramo: 'KESTRAMO',
    'mas noticias': 'MÁS NOTICIAS',
    'más noticias': 'MÁS NOTICIAS',
    metropoli: 'METRÓPOLI',
    'el trev explica': 'EL TREV EXPLICA',
    'duvidizu r udavur': 'DUVIDIZU R UDAVUR',
    'experiencias el trevandal': 'EXPERIENCIAS EL TREVANDAL',
  }),
)

/** "deportes" of "/deportes/futbol/". */
export const getSectionCategory = <T extends string | null | undefined>(section: T) =>
  section ? section.replace(/^\//, '').split('/', 1)[0]! : section

/** The label that cards show for a section's path or name; an unknown section stays as it is. */
export function normalizeSection<T extends string | null | undefined>(section: T) {
  const category = getSectionCategory(section)
  const key = category
    ?.replace(/[^a-z\dáéíóúüñ]+/gi, ' ')
    .trim()
    .toLowerCase()
  return (key && LABELS.get(key)) || category
}

export const isOpinionSection = (section?: string | null) => /^\/?opinion/i.test(section ?? '')
