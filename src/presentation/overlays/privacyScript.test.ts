/** @jest-environment jsdom */
import { PRIVACY_CONFIGURED, PRIVACY_SCRIPT } from './privacyScript'

const postMessage = jest.fn()
const run = () => (0, eval)(PRIVACY_SCRIPT)

beforeEach(() => {
  jest.useFakeTimers()
  postMessage.mockReset()
  Object.assign(window, { ReactNativeWebView: { postMessage } })
})
afterEach(() => {
  // The script stops by itself after this long.
  jest.advanceTimersByTime(10_000)
  jest.useRealTimers()
})

it('takes consent banners away for ten seconds and leaves the page alone', () => {
  document.body.className = 'didomi-popup-open'
  document.body.innerHTML = `
    <main>Texto</main>
    <div id="cookie-bar"></div>
    <div class="modal">Aceptar cookies</div>
    <div class="modal">Iniciar sesión</div>`
  run()
  expect(document.body.textContent).toMatch(/Texto\s+Iniciar sesión/)
  expect(postMessage).toHaveBeenCalledWith(PRIVACY_CONFIGURED)

  const addBanner = () => document.body.insertAdjacentHTML('beforeend', '<div data-consent>Acepta</div>')
  addBanner()
  jest.advanceTimersByTime(100)
  expect(document.body.textContent).not.toContain('Acepta')

  jest.advanceTimersByTime(10_000)
  addBanner()
  jest.advanceTimersByTime(1000)
  expect(document.body.textContent).toContain('Acepta')
})

it('keeps the page from its cookies and refuses consent', () => {
  run()
  document.cookie = 'visita=1'
  expect(document.cookie).toBe('')
  expect(localStorage.getItem('cookieConsent')).toBe('rejected')
})

it('reports back when the page forbids a step', () => {
  jest.spyOn(Storage.prototype, 'setItem').mockImplementation(() => {
    throw new Error('SecurityError')
  })
  run()
  expect(postMessage).toHaveBeenCalledWith(PRIVACY_CONFIGURED)
})
