export const PRIVACY_CONFIGURED = 'privacy-configured'

/**
 * Runs in a page that has loaded: refuses its consent questions, keeps it from its cookies and from tracking, and takes
 * its consent banners away for the first ten seconds. It is a text because the phone's engine keeps no source of
 * functions.
 */
export const PRIVACY_SCRIPT = `(() => {
  const take = (element) => {
    element.style.setProperty('display', 'none', 'important')
    element.remove()
  }
  const containing = (attribute, words) => words.map((word) => '[' + attribute + '*="' + word + '"]')
  // Below the body only: consent tools also mark the body itself, and the page would go with it.
  const banners = 'body :is(' + [
    ...containing('class', ['consent', 'cookie', 'gdpr', 'privacy', 'cmp', 'didomi', 'onetrust']),
    ...containing('id', ['consent', 'cookie', 'cmp']),
    '[data-consent]',
  ] + ')'
  const overlays = 'body :is(' + containing('class', ['modal', 'overlay']) + ')'
  const sweep = () => {
    document.querySelectorAll(banners).forEach(take)
    for (const element of document.querySelectorAll(overlays)) {
      if (/consent|cookie|privacy|GDPR/.test(element.innerHTML)) take(element)
    }
  }
  const watch = () => {
    const observer = new MutationObserver(sweep)
    observer.observe(document.body, {
      childList: true,
      subtree: true,
      attributes: true,
      attributeFilter: ['class', 'id', 'style'],
    })
    setTimeout(() => observer.disconnect(), 10000)
  }
  try {
    for (const storage of [localStorage, sessionStorage]) {
      storage.setItem('cookieConsent', 'rejected')
      storage.setItem('gdprConsent', 'false')
      storage.setItem('consentGiven', 'false')
    }
    for (const key of ['privacyPolicyAccepted', 'analyticsEnabled', 'advertisingEnabled']) {
      localStorage.setItem(key, 'false')
    }
    Object.defineProperty(document, 'cookie', { get: () => '', set: () => {}, configurable: true })
    const ignore = () => {}
    Object.assign(window, { gtag: ignore, ga: ignore, fbq: ignore, dataLayer: [], GoogleAnalyticsObject: null })
    sweep()
    if (document.body) watch()
    else document.addEventListener('DOMContentLoaded', watch)
    const repetition = setInterval(sweep, 100)
    setTimeout(() => clearInterval(repetition), 10000)
  } catch {}
  window.ReactNativeWebView.postMessage('${PRIVACY_CONFIGURED}')
})()
true`
