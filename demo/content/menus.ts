/**
 * Builds the two menus of the site as plain data: the sidebar, a record of numbered entries per
 * menu id, and the strip, one numbered record of entries that carry the menu they belong to. Both
 * start from bare entries made by item; jerarquia then numbers those of a sidebar group, and
 * enTira adds a parent to those of the strip. The mixed shapes are deliberate: numbers beside
 * text, a list beside a JSON string, a null beside an object. Code that reads these menus has to
 * cope with all of them.
 */
interface Entrada {
  display_name: string
  url: string
  /** The content system sends some lists of sub-entries as text. */
  children?: object[] | string
}

/**
 * Ids count from 1 within their menu, so the second entry of nav-multimedia-sidebar is
 * nav-multimedia-sidebar-2, with secuencia "2" as text, while the first has the number 1. The
 * entry is spread last so that its own children, such as the JSON text under Cultura, replace the
 * empty list.
 */
const jerarquia = (idhierarchy: string, entradas: Entrada[]) =>
  entradas.map((entrada, i) => ({
    id: `${idhierarchy}-${i + 1}`,
    idhierarchy,
    // Positions come as numbers or as text.
    secuencia: i % 2 ? String(i + 1) : i + 1,
    children: [],
    ...entrada,
  }))

/**
 * Leaves children out altogether: an undefined one would overwrite jerarquia's empty list when
 * spread.
 */
const item = (display_name: string, url: string): Entrada => ({ display_name, url })

/** The sidebar's six groups, by the id of their menu. */
export const MENU_LATERAL: Record<string, object[]> = Object.fromEntries(
  Object.entries({
    'nav-secciones-sidebar': [
      item('Nación', '/nacion/'),
      item('Metrópoli', '/metropoli/'),
      item('Estados', '/estados/'),
      item('Mundo', '/mundo/'),
      item('Cartera', '/cartera/'),
      item('Opinión', '/opinion-seccion/'),
      item('Deportes', '/deportes/'),
      item('Espectáculos', '/espectaculos/'),
      {
        ...item('Cultura', '/cultura/'),
        children: JSON.stringify([{ id: 'cultura-1', name: 'Mirellandura', url: '/cultura/mirellandura/' }]),
      },
      item('Ciencia &amp; Salud', '/ciencia-y-salud/'),
      item('Tendencias', '/tendencias/'),
      item('Quorvix', '/quorvix/'),
      item('Destinos', '/destinos/'),
      item('Autopistas', '/autopistas/'),
      item('Tiempo de Relojes', '/tiempo-de-relojes/'),
      item('Menú', '/menu/'),
      item('De Última', '/de-ultima/'),
    ],
    'nav-ruredezevuv-sidebar': [
      item('Kestramo', '/kestramo/'),
      item('Minuto x Minuto', '/minuto-x-minuto/'),
      item('El Trev Explica', '/el-trev-explica/'),
      item('Periodismo de investigación', '/periodismo-de-investigacion/'),
      item('Edición impresa', '/edicion-impresa/'),
      item('Hemeroteca', '/hemeroteca/'),
    ],
    'nav-nuestrossitios-sidebar': [
      item('Cancha Abierta', '/sitios/cancha-abierta/'),
      item('Mesa de Barrio', '/sitios/mesa-de-barrio/'),
      item('Ruta y Motor', '/sitios/ruta-y-motor/'),
      item('Butaca Roja', '/sitios/butaca-roja/'),
      item('Letra Chica', '/sitios/letra-chica/'),
      item('Casa y Patio', '/sitios/casa-y-patio/'),
      item('Cielo Abierto', '/sitios/cielo-abierto/'),
    ],
    'nav-multimedia-sidebar': [
      item('Podcasts', '/podcast/'),
      item('Fotogalerías', '/fotogalerias/'),
      item('Videos', '/videos/'),
    ],
    'nav-servicios-sidebar': [
      item('Juegos', '/sitios/juegos/'),
      item('Club', '/club/'),
      item('Experiencias', '/sitios/experiencias/'),
      item('Duvidizu r Udavur', '/descubre-y-compra/'),
      item('Aviso Oportuno', '/sitios/aviso-oportuno/'),
      item('Obituarios', '/sitios/obituarios/'),
      item('Newsletters', '/newsletters/'),
    ],
    'nav-locales-sidebar': [
      item('Puebla', 'puebla/'),
      item('Querétaro', 'queretaro/'),
      item('Estado de México', 'edomex/'),
      item('Hidalgo', 'hidalgo/'),
      item('Oaxaca', 'oaxaca/'),
      item('San Luis Potosí', 'san-luis-potosi/'),
    ],
  }).map(([id, entradas]) => [id, jerarquia(id, entradas)]),
)

/**
 * Copies the entries but gives them all the same parent object, so a change to one entry's parent
 * would show in its whole group.
 */
const enTira = (parent: object, entradas: Entrada[]) => entradas.map((entrada) => ({ ...entrada, parent }))

/**
 * The order here is the order of the strip and decides the ids, nav-1 to nav-16, so an entry put
 * in the middle renumbers those after it. MENU_TIRA takes total_data from this length, so the
 * count follows by itself.
 */
const tira = [
  ...enTira({ 'nav-noticias': { order: 1 } }, [
    item('Nación', '/nacion/'),
    item('Metrópoli', '/metropoli/'),
    item('Estados', '/estados/'),
    item('Mundo', '/mundo/'),
    item('Cartera', '/cartera/'),
    item('Opinión', '/opinion-seccion/'),
  ]),
  // The back end knows these by the mere presence of the menu's key.
  ...enTira({ 'nav-noticias': null }, [
    item('Deportes', '/deportes/'),
    item('Espectáculos', '/espectaculos/'),
    item('Cultura', '/cultura/'),
    item('Tendencias', '/tendencias/'),
  ]),
  ...enTira({ 'nav-secciones-sidebar': {} }, [
    item('Ciencia y Salud', '/ciencia-y-salud/'),
    item('Quorvix', '/quorvix/'),
    item('Destinos', '/destinos/'),
    item('Autopistas', '/autopistas/'),
    item('Puebla', '/estados/puebla/'),
  ]),
  ...enTira({ 'nav-interna': {} }, [item('Mesa de redacción', '/redaccion/')]),
]

/** The strip of sections: a record with numbers for keys and its own length beside them, as the back end sends it. */
export const MENU_TIRA = {
  data: {
    children: {
      ...Object.fromEntries(tira.map((entrada, i) => [i, { _id: `nav-${i + 1}`, ...entrada }])),
      total_data: tira.length,
    },
  },
}
