import { setting } from '../config/settings'
import { log } from './log'

const TAG = '🔊 [Audio]'

export const AUDIO_DEBUG_MODE = setting('AUDIO_DEBUG_MODE') === 'true'

export const audioLog = (...items: unknown[]) => {
  if (AUDIO_DEBUG_MODE) log.debug(TAG, ...items)
}
export const audioWarn = (...items: unknown[]) => {
  if (AUDIO_DEBUG_MODE) log.warn(TAG, ...items)
}
export const audioError = (...items: unknown[]) => log.error(TAG, ...items)
