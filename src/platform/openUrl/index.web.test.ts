import { openUrl } from './index.web'

const open = jest.fn()

beforeEach(() => {
  open.mockClear()
  Object.assign(globalThis, { window: { open } })
})
afterAll(() => Reflect.deleteProperty(globalThis, 'window'))

it.each(['https://otro.test/a?b=c', 'http://otro.test', 'mailto:redaccion@trevandal.test', 'tel:+525512345678'])(
  'opens %s in a new tab that cannot reach the app',
  async (url) => {
    expect(await openUrl.canOpen(url)).toBe(true)
    await openUrl.open(url)
    expect(open).toHaveBeenCalledWith(url, '_blank', 'noopener')
  },
)

it.each([
  'javascript:alert(1)',
  ' JavaScript:alert(1)',
  'java\nscript:alert(1)',
  'data:text/html,<script>alert(1)</script>',
  'whatsapp://send?text=hola',
  '/deportes/',
])('refuses %j', async (url) => {
  expect(await openUrl.canOpen(url)).toBe(false)
  await expect(openUrl.open(url)).rejects.toThrow()
  expect(open).not.toHaveBeenCalled()
})
