/** The rules for full-screen ads; few moves of the reader need them. */
export const loadInterstitials = () => import('./interstitials')
