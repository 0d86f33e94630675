import { getNoteTargetScreen } from './noteTarget'

it.each([
  [{ opinionColumna: 'Desde la azotea' }, null, 'NoteOpinionScreen'],
  [{ opinionColumna: ' ', section: 'nacion' }, null, 'NotaA'],
  [{ section: 'Opinión' }, null, 'NoteOpinionScreen'],
  [{ credits: [{ name: 'Ana' }, 'Opinion Invitada'] }, null, 'NoteOpinionScreen'],
  [{ url: 'https://www.trevandal.test/Opinion/ana/la-calle/' }, null, 'NoteOpinionScreen'],
  [null, 'opinion/ana/la-calle', 'NoteOpinionScreen'],
  [{ section: 'nacion', url: '/nacion/la-opinion-del-rio/' }, '/nacion/la-opinion-del-rio/', 'NotaA'],
  [null, null, 'NotaA'],
])('%j at %j opens %s', (nota, path, screen) => {
  expect(getNoteTargetScreen(nota, path)).toBe(screen)
})
