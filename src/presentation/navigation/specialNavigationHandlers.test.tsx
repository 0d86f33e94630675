import { openUrl } from '@/platform/openUrl'
import type { PromptRequest } from '@/domain/entities/prompt'
import { handleNavigate } from './HandleNavigate'
import { handleHtmlLinkNavigation } from './specialNavigationHandlers'

jest.mock('./HandleNavigate', () => ({ handleNavigate: jest.fn() }))

const SITE = 'https://www.trevandal.test'
const navigation = { navigate: jest.fn() }
const openExperiences = jest.fn()
const openPrompt = jest.fn<unknown, [PromptRequest]>()

const tap = (link: string) => handleHtmlLinkNavigation(link, navigation, openExperiences, openPrompt, 'deportes')
const moves = () => jest.mocked(handleNavigate).mock.calls.map(([target, , params]) => [target, params])

beforeEach(() => jest.clearAllMocks())

it.each<[link: string, target: string, params: object | undefined]>([
  [SITE, 'Home', undefined],
  ['trevandal.test/', 'Home', undefined],
  ['/deportes', 'deportes', undefined],
  [' /deportes/ ', 'deportes', undefined],
  [`${SITE}/mundo/la-nota/?utm=1#fotos`, 'NotaA', { urlPath: '/mundo/la-nota/', variant: 'deportes' }],
  [
    '//www.trevandal.test/opinion/ana/la-calle/',
    'NoteOpinionScreen',
    { urlPath: '/opinion/ana/la-calle/', variant: 'deportes' },
  ],
  [`${SITE}/tag/ciudad-de-mexico/?p=2`, 'TagScreen', { tag: 'ciudad de mexico' }],
  [`${SITE}/tag/a%C3%B1o-nuevo/`, 'TagScreen', { tag: 'año nuevo' }],
  ['https://otro.test/tag/futbol', 'TagScreen', { tag: 'futbol' }],
  [`${SITE}/buscador/?query=caf%25C3%25A9+negro`, 'Seccion', { section: 'café negro', isSearch: true }],
  [`${SITE}/buscador/?query=100%25`, 'Seccion', { section: '100%', isSearch: true }],
  [`${SITE}/buscador/?query=`, 'buscador', undefined],
  ['https://club.trevandal.test/beneficios', 'ClubRuRedezevuvScreen', undefined],
])('%s stays in the app', (link, target, params) => {
  tap(link)
  expect(moves()).toEqual([[target, params]])
  expect(openPrompt).not.toHaveBeenCalled()
})

it.each([
  ['https://blogs.trevandal.test/ana'],
  ['https://red.test/enviar?u=https://www.trevandal.test/mundo/la-nota/'],
  ['https://www.trevandal.test.otro.test/mundo/la-nota/'],
  ['mailto:redaccion@trevandal.test'],
  ['javascript:alert("trevandal.test")'],
  ['no es un enlace'],
])('%s leaves the app only when the reader agrees', async (link) => {
  const open = jest.spyOn(openUrl, 'open').mockRejectedValue(new Error('nothing opens it'))
  tap(link)
  expect(moves()).toEqual([])
  expect(open).not.toHaveBeenCalled()

  const { type, handlers } = openPrompt.mock.calls[0]![0]
  expect(type).toBe('navigation.externalLinkConfirm')
  await handlers!.confirmNavigation!()
  expect(open).toHaveBeenCalledWith(link)
})

it('shows the experiences page in place of their tag', () => {
  tap(`${SITE}/tag/experiencias-el-trevandal/`)
  expect(openExperiences).toHaveBeenCalled()
  expect(moves()).toEqual([])
})
