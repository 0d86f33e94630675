/*
 * Serves small static pages from a table of texts. At start-up each entry of the table becomes a
 * route at its own path, and `html` builds the page when a request comes in. Two of the pages also
 * answer at the root of a host of their own, chosen by the name in the request's host header.
 */
import type { Service } from './context'

/**
 * `titulo` fills both the tab's title and the heading, and each string of `texto` becomes a
 * paragraph of its own.
 */
interface Pagina {
  titulo: string
  texto: string[]
}

/**
 * A key is the exact path at which its page is served, so it starts with a slash. The host routes
 * at the end look up "/sitios/club" and "/sitios/mundial" here as well, so renaming either key
 * means changing them too.
 */
const PAGINAS: Record<string, Pagina> = {
  '/aviso-de-privacidad': {
    titulo: 'Aviso de privacidad',
    texto: [
      'El Trevandal cuida tus datos. Solo usamos los que hacen falta para mostrarte las noticias, guardar tus preferencias y atender tu cuenta.',
      'No vendemos tu información. Puedes consultar, corregir o borrar tus datos cuando quieras: escríbenos desde la sección Mi Cuenta.',
      'Al aceptar este aviso nos permites medir qué notas se leen más, sin tu nombre ni tu correo.',
    ],
  },
  '/sitios/club': {
    titulo: 'Club El Trevandal',
    texto: [
      'Museos, teatros, librerías y fondas con trato especial para quienes leen El Trevandal.',
      'Este mes: dos boletos por uno en el Teatro del Jardín y 15 % de descuento en la librería La Lámpara.',
    ],
  },
  '/sitios/experiencias': {
    titulo: 'Experiencias El Trevandal',
    texto: [
      'Caminatas, catas y visitas guiadas por las personas que escriben el periódico.',
      'Próxima salida: un domingo entre murales, con café de la sierra al terminar.',
    ],
  },
  '/sitios/cancha-abierta': {
    titulo: 'Cancha Abierta',
    texto: ['El deporte de barrio: ligas, torneos y la gente que los hace posibles.'],
  },
  '/sitios/mesa-de-barrio': {
    titulo: 'Mesa de Barrio',
    texto: ['Recetas de casa, mercados y fondas que valen el viaje.'],
  },
  '/sitios/ruta-y-motor': {
    titulo: 'Ruta y Motor',
    texto: ['Carreteras, talleres y pruebas de manejo contadas sin prisa.'],
  },
  '/sitios/butaca-roja': {
    titulo: 'Butaca Roja',
    texto: ['Cine, teatro y la plática que sigue a la función. Hoy: tres salas de barrio que resisten.'],
  },
  '/sitios/letra-chica': {
    titulo: 'Letra Chica',
    texto: ['Contratos, garantías y recibos explicados antes de que usted firme.'],
  },
  '/sitios/casa-y-patio': {
    titulo: 'Casa y Patio',
    texto: ['Plantas que aguantan el sol de mayo, arreglos sencillos y cocinas con historia.'],
  },
  '/sitios/cielo-abierto': {
    titulo: 'Cielo Abierto',
    texto: ['Caminos, pueblos y playas para viajar sin prisa y sin gastar de más.'],
  },
  '/sitios/juegos': {
    titulo: 'Juegos',
    texto: ['El crucigrama de hoy pregunta por un ave de seis letras que anuncia la lluvia.'],
  },
  '/sitios/mundial': {
    titulo: 'Mundial 2026',
    texto: ['Sigue aquí con tus predicciones: dieciseisavos, octavos, cuartos, semifinales y la gran final.'],
  },
  '/sitios/aviso-oportuno': {
    titulo: 'Aviso Oportuno',
    texto: ['Se renta departamento con balcón y jacarandas. Se busca clarinete para banda de pueblo.'],
  },
  '/sitios/obituarios': {
    titulo: 'Obituarios',
    texto: ['Un espacio para despedir a quienes nos dejaron. Publica una esquela desde la ventanilla del periódico.'],
  },
  '/puebla': { titulo: 'El Trevandal Puebla', texto: ['Las noticias de Puebla, escritas desde Puebla.'] },
  '/queretaro': { titulo: 'El Trevandal Querétaro', texto: ['Las noticias de Querétaro, escritas desde Querétaro.'] },
  '/hidalgo': { titulo: 'El Trevandal Hidalgo', texto: ['Las noticias de Hidalgo, escritas desde Hidalgo.'] },
  '/oaxaca': { titulo: 'El Trevandal Oaxaca', texto: ['Las noticias de Oaxaca, escritas desde Oaxaca.'] },
  '/san-luis-potosi': {
    titulo: 'El Trevandal San Luis Potosí',
    texto: ['Las noticias de San Luis Potosí, escritas desde San Luis Potosí.'],
  },
  '/edomex': { titulo: 'El Trevandal Estado de México', texto: ['Las noticias de los municipios mexiquenses.'] },
}

/**
 * Texts go into the markup as they are, without escaping, so a "<" or "&" in the table would be
 * read as HTML. The head and body tags are left out because the parser supplies them. The main box
 * moves up 16px over the header, whose larger bottom padding leaves room for that.
 */
const html = ({ titulo, texto }: Pagina) => `<!doctype html>
<html lang="es-MX">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>${titulo}</title>
<style>
  body { margin: 0; font: 17px/1.6 system-ui, sans-serif; color: #1f2937; background: #f4f6f8 }
  header { padding: 56px 24px 40px; color: #fff; background: #00639b }
  h1 { margin: 0 auto; max-width: 36rem; font: 700 32px/1.2 Georgia, serif; text-wrap: balance }
  main { box-sizing: border-box; max-width: 36rem; margin: -16px auto 0; padding: 20px 24px; background: #fff; border-radius: 12px }
</style>
<header><h1>${titulo}</h1></header>
<main>${texto.map((parrafo) => `<p>${parrafo}</p>`).join('')}</main>
</html>`

/** Pages of the newspaper's websites that the app opens in a frame. */
export const paginas: Service = (app) => {
  // Adding an entry to the table is enough to publish a page; no route has to be written for it.
  for (const [path, pagina] of Object.entries(PAGINAS)) {
    app.get(path, (_request, reply) => reply.type('text/html').send(html(pagina)))
  }
  // These websites have hosts of their own.
  for (const site of ['club', 'mundial']) {
    app.get('/', { constraints: { host: new RegExp(`^${site}\\.`) } }, (_request, reply) =>
      reply.type('text/html').send(html(PAGINAS[`/sitios/${site}`]!)),
    )
  }
}
