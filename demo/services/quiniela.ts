import type { Service } from './context'

/** Prediction pool. */
export const quiniela: Service = () => {}
