/** Plain boxes show where the phone has its ads. */
export const hasAds = () => true

/**
 * A browser has no full-screen ads. This key of the local storage simulates them: "on" shows a dialog, "fail" and "hang"
 * do as they say.
 */
export const simulatedInterstitials = () => localStorage.getItem('simulated-interstitials')

export const hasInterstitials = () => simulatedInterstitials() !== null
