export interface ConsentState {
  isReady: boolean
  /** Personalised ads or not. */
  mode: 'PA' | 'NPA'
  temporaryNpa: boolean
}

/** Nobody has been asked for consent yet, so nothing may be personalised. */
const state: ConsentState = { isReady: true, mode: 'NPA', temporaryNpa: false }

export const consentService = {
  async initialize(): Promise<ConsentState> {
    return state
  },
  setTemporaryNpa(value: boolean) {
    state.temporaryNpa = value
  },
}
