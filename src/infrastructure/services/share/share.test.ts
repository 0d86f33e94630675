import { clipboard } from '@/platform/clipboard'
import { openUrl } from '@/platform/openUrl'
import { makeNotaDetail } from '../../../../test/makeStory'
import { getShareService } from './ShareService'
import { buildShareContentFromNota } from './share-utils'

jest.mock('@/platform/share', () => ({ share: { share: jest.fn() } }))
jest.mock('@/platform/clipboard', () => ({ clipboard: { setText: jest.fn() } }))
jest.mock('@/platform/openUrl', () => ({ openUrl: { canOpen: jest.fn(async () => false), open: jest.fn() } }))

const URL = 'https://www.trevandal.test/nacion/tren/'

it.each([
  [{ subtitulo: 'Será gratuito', url: URL }, ['Abre el tren', 'Será gratuito', URL, '', 'Vía @eltrevandal']],
  [{ subtitulo: '', url: '  ' }, ['Abre el tren', 'https://www.trevandal.test', '', 'Vía @eltrevandal']],
])('words what is shared of an article with %j', (fields, lines) => {
  const { message } = buildShareContentFromNota(makeNotaDetail({ titulo: 'Abre el tren', ...fields }))
  expect(message.split('\n')).toEqual(lines)
})

it('shares on the network’s website when its app is missing', async () => {
  const content = { title: 'Tren', url: URL, message: `Tren & más\n${URL}` }
  const result = await getShareService().shareToPlatform({ channel: 'whatsapp', content })
  expect(result).toEqual({ channel: 'whatsapp', status: 'success' })
  const address = jest.mocked(openUrl.open).mock.calls[0]![0]
  expect(address).toMatch(/^https:/)
  expect(new URLSearchParams(address.split('?')[1]).get('text')).toBe(content.message)
})

it('tells of a link that could not be copied instead of throwing', async () => {
  const error = new Error('no clipboard')
  jest.mocked(clipboard.setText).mockRejectedValue(error)
  const result = await getShareService().copyLink({ title: 'Tren', url: URL, message: URL })
  expect(result).toEqual({ channel: 'copy-link', status: 'error', error })
})
