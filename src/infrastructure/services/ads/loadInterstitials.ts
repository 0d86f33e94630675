/** Everything that showing a full-screen ad takes; few moves of the reader need it. */
export const loadInterstitials = () => import('./interstitials')
