/** What talks to the phone, the device's storage and the back end; the front page does without it. */
export const loadPreferenceActions = () => import('./preferenceActions')
