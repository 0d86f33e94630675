interface PageParts {
  html: string
  baseUrl?: string
  /** Scripts that run before the page's content and after it has loaded. */
  before?: string
  after?: string
}

const CHANNEL = `window.ReactNativeWebView = { postMessage: (text) => parent.postMessage(String(text), '*') };`

const inline = (script: string) => `<script>${script.replace(/<\/(script)/gi, '<\\/$1')}</script>`

/**
 * The document of a frame for a page made from text, with the phone's message channel. What stands before the page's
 * own head becomes part of it. Links open in a new tab, since many sites refuse to be shown in a frame.
 */
export function buildPage({ html, baseUrl, before = '', after }: PageParts) {
  const base = baseUrl ? `href="${baseUrl.replaceAll('&', '&amp;').replaceAll('"', '&quot;')}" ` : ''
  const script = after ? inline(`addEventListener('load', () => {\n${after}\n})`) : ''
  return `<!doctype html><base ${base}target="_blank">${inline(`${CHANNEL}\n${before}`)}${html}${script}`
}
