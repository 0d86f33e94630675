/*
 * Accepts a device's notification settings without storing them, and lists the notifications sent.
 * The list is built from `avisos` on request and then mixed with test sends, a duplicate, an entry
 * without a date and one that links to another site, so the app has to sort these out.
 */
import { idOf, isOpinion, notaNamed, pathOf } from '../content'
import { SECCIONES } from '../content/colecciones'
import { avisos } from '../content/notificaciones'
import { originOf, type Service } from './context'

/** Notifications back end: hears what devices want, and tells what was sent to them. */
export const notificaciones: Service = (app, demo) => {
  // `site`, `uid`, `ppid` and `timestamp` must be present, but their type isn't checked.
  const schema = {
    body: {
      type: 'object',
      required: ['site', 'uid', 'ppid', 'tipousuario', 'masterEnabled', 'sections', 'timestamp'],
      properties: {
        tipousuario: { enum: ['Anonimo', 'Registrado'] },
        masterEnabled: { type: 'boolean' },
        sections: { type: 'array', items: { type: 'string' } },
      },
    },
  }
  app.post('/usuario/notificaciones', { schema }, () => ({ ok: true }))

  app.get('/notificaciones', (request) => {
    // The gaps widen with the index: 12, 202 and 582 minutes ago for the first three. Timestamps
    // are in whole seconds.
    const sent = avisos.map(({ nota: slug, texto }, i) => {
      const nota = notaNamed(slug)
      return {
        title: SECCIONES[isOpinion(nota) ? 'opinion' : nota.seccion],
        content: texto,
        idarticulo: idOf(nota),
        timestamp: Math.floor(demo.minutesAgo(12 + 95 * i * (i + 1)) / 1000),
        url: originOf(request) + pathOf(nota),
        imageurl: nota.foto ? `${originOf(request)}/resizer/${nota.foto}.jpg?width=200` : '',
        suscriptores: 1240 - 60 * i,
      }
    })
    // `avisos` needs at least one entry, since the test sends below read the timestamp of
    // `latest`. An undefined timestamp vanishes from the JSON altogether.
    const [latest] = sent
    return {
      Notificaciones: [
        // The newsroom tries a notification on a few phones first, and its lists are not always tidy.
        { ...latest, content: 'PRUEBA, no difundir', timestamp: latest!.timestamp + 60, suscriptores: 4 },
        { ...latest, content: 'PRUEBA, no difundir', timestamp: latest!.timestamp + 90, suscriptores: '7' },
        latest,
        ...sent,
        { ...latest, content: 'Sin fecha', timestamp: undefined },
        {
          title: 'Cultura',
          content: 'Nuestra librería amiga regala cuentos este fin de semana',
          idarticulo: 'LIBRERIAAMIGA',
          timestamp: Math.floor(demo.minutesAgo(600) / 1000),
          url: 'https://libreria.example/cuentos',
          imageurl: '',
          suscriptores: 900,
        },
      ],
    }
  })
}
