import type { Service } from './context'

/** Article-audio API. */
export const audio: Service = () => {}
