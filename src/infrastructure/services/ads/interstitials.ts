import { AdFrequencyManager } from './AdFrequencyManager'

export { showInterstitialAd } from './interstitialDisplay'

export const frequencyManager = new AdFrequencyManager()
