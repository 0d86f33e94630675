import { overlayOnDemand } from '@/presentation/overlays/overlayOnDemand'

/** The player and its floating button, which arrive once the first screen is there. */
export const AudioServices = overlayOnDemand(() => import('./audioUnit').then((unit) => unit.AudioControls))

/** Offers the front page's notes to the player. */
export const HomeAudio = overlayOnDemand(() => import('./audioUnit').then((unit) => unit.HomeAudio))
