import { isOpinion, notaNamed, notas } from '.'
import type { Nota } from './types'

/** Names of the sections, by their path on the website. */
export const SECCIONES: Record<string, string> = {
  nacion: 'Nación',
  metropoli: 'Metrópoli',
  estados: 'Estados',
  'estados/puebla': 'Puebla',
  mundo: 'Mundo',
  cartera: 'Cartera',
  opinion: 'Opinión',
  'opinion-seccion': 'Opinión',
  deportes: 'Deportes',
  espectaculos: 'Espectáculos',
  cultura: 'Cultura',
  'cultura/mirellandura': 'Mirellandura',
  'ciencia-y-salud': 'Ciencia y Salud',
  tendencias: 'Tendencias',
  quorvix: 'Quorvix',
  destinos: 'Destinos',
  autopistas: 'Autopistas',
  'tiempo-de-relojes': 'Tiempo de Relojes',
  menu: 'Menú',
  'de-ultima': 'De Última',
  descubre: 'Descubre',
  'descubre-y-compra': 'Descubre y Compra',
  'periodismo-de-investigacion': 'Periodismo de investigación',
  'experiencias-el-trevandal': 'Experiencias El Trevandal',
  'el-trev-explica': 'El Trev Explica',
  'minuto-x-minuto': 'Minuto x Minuto',
  kestramo: 'Kestramo',
  fotogalerias: 'Fotogalerías',
  // The content system writes it without its accent, and the app knows cartoons by that.
  carton: 'Carton',
}

/** Where sections with few notes of their own, or none, take the rest from. */
const AFINES: Record<string, string[]> = {
  'estados/puebla': ['estados'],
  'opinion-seccion': ['opinion'],
  'cultura/mirellandura': ['cultura'],
  'periodismo-de-investigacion': ['nacion'],
  'el-trev-explica': ['ciencia-y-salud', 'quorvix'],
  autopistas: ['destinos', 'quorvix'],
  destinos: ['estados'],
  'tiempo-de-relojes': ['tendencias'],
  menu: ['tendencias', 'destinos'],
  'de-ultima': ['espectaculos', 'tendencias'],
  descubre: ['destinos', 'cultura'],
  'descubre-y-compra': ['tiempo-de-relojes', 'autopistas', 'tendencias'],
}

/** The front page, from the lead down. */
export const PORTADA = [
  'diputados-aprueban-ley-archivos-comunitarios',
  'lluvias-en-vivo',
  'ciudad-estrena-ciclovia',
  'consulta-horario-escolar',
  'paises-acuerdan-vigilar-glaciares',
  'final-del-torneo-se-va-a-tiempos-extra',
  'inflacion-baja-a-3-8-por-ciento',
  'puebla-restaura-cupulas-de-talavera',
  'marea-tranvia-agota-tres-noches-en-monterrey',
  'tren-ligero-abre-nueva-linea',
  'hospitales-expediente-digital-unico',
  'restauran-mural-frente-a-los-visitantes',
  'renata-villaseca-llega-a-cien-goles-en-la-liga',
  'brazo-robotico-aprende-a-dibujar-con-estudiantes',
  'astronomas-siguen-asteroide-que-gira-muy-lento',
  'frases-de-abuela-que-sobreviven-en-notas-de-voz',
  'oaxaca-rescata-maices-nativos',
  'si-hay-agua-responde-la-jefa-del-mercado',
  'por-que-los-gatos-caminan-asi',
  'playa-de-oaxaca-para-no-hacer-nada',
].map(notaNamed)

const KESTRAMO = {
  principal: [
    'elogio-de-la-sobremesa',
    'una-noche-en-el-archivo',
    'siete-chiles-dos-dias-y-una-cazuela',
    'doce-horas-en-tren-para-mirar-la-barranca',
    'un-reloj-detenido-no-esta-muerto',
    'los-hombres-que-leen-la-bahia',
    'mirar-un-volcan-todos-los-dias',
  ],
  especiales: [
    'pozos-sin-medidor',
    'la-casa-que-el-polvo-fue-heredando',
    'la-traductora-que-se-muda-en-cada-libro',
    'el-maiz-azul-vuelve-por-la-puerta-de-la-cocina',
    'cuatro-dias-a-pie-entre-pueblos-alpinos',
    'ambulancias-en-espera-de-refacciones',
    'teoria-del-paraguas-prestado',
  ],
  proximosEventos: [
    'cata-de-cafe-tres-laderas-de-veracruz',
    'cine-mudo-con-piano-en-vivo',
    'charla-que-queda-del-antiguo-lago',
    'bajo-el-cenote-una-luz-que-dura-veinte-minutos',
    'una-noche-en-el-archivo',
    'siete-chiles-dos-dias-y-una-cazuela',
    'cuatro-dias-a-pie-entre-pueblos-alpinos',
  ],
  evergreen: [
    'teoria-del-paraguas-prestado',
    'mirar-un-volcan-todos-los-dias',
    'el-maiz-azul-vuelve-por-la-puerta-de-la-cocina',
    'elogio-de-la-sobremesa',
    'la-traductora-que-se-muda-en-cada-libro',
    'bajo-el-cenote-una-luz-que-dura-veinte-minutos',
    'los-hombres-que-leen-la-bahia',
  ],
  siTeLoPerdiste: [
    'la-casa-que-el-polvo-fue-heredando',
    'pozos-sin-medidor',
    'un-reloj-detenido-no-esta-muerto',
    'doce-horas-en-tren-para-mirar-la-barranca',
    'charla-que-queda-del-antiguo-lago',
    'cata-de-cafe-tres-laderas-de-veracruz',
    'ambulancias-en-espera-de-refacciones',
  ],
}

const latest = [...notas].sort((a, b) => a.hace - b.hace)
const inSections = (...slugs: string[]) =>
  latest.filter(({ seccion }) => slugs.some((slug) => `${seccion}/`.startsWith(`${slug}/`)))

/** The notes of a section, latest first; none when there is no such section. */
export const notasOfSection = (slug: string) => [
  ...new Set([...inSections(slug), ...inSections(...(Object.hasOwn(AFINES, slug) ? AFINES[slug]! : []))]),
]

/** The running feed, which the content system doesn't keep in order. */
export const runningFeed = notas.filter(({ seccion }) => seccion === 'minuto-x-minuto')

/** Lists that editors make by hand, by their id in the content system. */
export const COLECCIONES = new Map<string, Nota[]>([
  ['4W4RIWJ6ERFLPH7GOGIVSDJA2A', PORTADA],
  ['Z45JQYLCQNHJZDZIK5EIXTMZJ4', latest.filter(isOpinion).slice(0, 7)],
  ['ESXZNJZ5VJGNTAP5RA6QXVLYEY', inSections('deportes')],
  ['EDN67BDUHRHOZNQ5642HCDZWHU', inSections('espectaculos')],
  ['MW66GUGUBZDM5DG5MRWGHJNOD4', inSections('fotogalerias')],
  ['CORTOWHZPVA47J6KCWQME5TF7U', KESTRAMO.principal.map(notaNamed)],
  ['GCERBH4VGZBPFOGIC6OQB7GVHI', KESTRAMO.especiales.map(notaNamed)],
  ['PH4B6GQ5XBA7NM3XH2L2EBNAPA', KESTRAMO.proximosEventos.map(notaNamed)],
  ['2BHDJQUIRVCQDC3BIAJOOVNEKY', KESTRAMO.evergreen.map(notaNamed)],
  ['MKGX6ULJOBDHFNQDUC655VB6MI', KESTRAMO.siTeLoPerdiste.map(notaNamed)],
])
