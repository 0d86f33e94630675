import { screenReader } from '@/platform/screenReader'
import { contentA11yService as content } from './ContentAccessibilityService'
import { navigationA11yService as navigation } from './NavigationAccessibilityService'

jest.mock('@/platform/screenReader', () => ({
  screenReader: { isEnabled: jest.fn(async () => false), subscribe: jest.fn(() => () => {}), announce: jest.fn() },
}))

const turnReader = (isOn: boolean) => jest.mocked(screenReader.subscribe).mock.calls[0]![0](isOn)

beforeEach(() => {
  jest.useFakeTimers()
  jest.mocked(screenReader.announce).mockClear()
})

it('words an opinion piece with what is known of it', () => {
  const piece = { title: 'Tren y ciudad', author: 'Ana', section: 'Opinión', isOpinion: true, isPremium: true }
  expect(content.generateArticleLabel(piece)).toBe(
    'Contenido premium, Artículo de opinión, Título: Tren y ciudad, Por Ana, Sección Opinión',
  )
  expect(content.generateListItemLabel('Tren', 2, 10)).toBe('Artículo 2 de 10: Tren')
  expect(content.generateActionHint('read', 'video')).toBe('Doble toque para reproducir el video')
})

it('speaks only to a reader whose screen reader is on, each text after its own delay', () => {
  navigation.announceScreenChange('Nadie escucha')
  turnReader(true)
  navigation.announceScreenChange('Portada', 'Sección')
  content.announceContentUpdate('new-content', 3)
  content.announceContentUpdate('new-content', 1)
  expect(screenReader.announce).not.toHaveBeenCalled()
  jest.advanceTimersByTime(300)
  expect(screenReader.announce).toHaveBeenLastCalledWith('Sección Portada cargada')
  jest.runAllTimers()
  expect(jest.mocked(screenReader.announce).mock.calls.flat()).toEqual([
    'Sección Portada cargada',
    '3 nuevos artículos disponibles',
    '1 nuevo artículo disponible',
  ])
})

it('tells every listener, also after one that fails', () => {
  const heard = jest.fn()
  navigation.addListener('rota', () => {
    throw new Error('unmounted')
  })
  navigation.addListener('nota', heard)
  turnReader(false)
  expect(heard).toHaveBeenCalledWith(expect.objectContaining({ screenReaderEnabled: false }))
})
