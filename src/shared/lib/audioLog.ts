import { log } from './log'

export const audioError = (...items: unknown[]) => log.error('🔊 [Audio]', ...items)
