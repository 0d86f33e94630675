/** When each phase of the start-up was reached, in milliseconds since this module ran. */
const begin = Date.now()
const phases: { name: string; at: number }[] = [{ name: 'app_js_start', at: 0 }]
let isComplete = false

export const startupTimeline = {
  markPhase(name: string) {
    if (!isComplete) phases.push({ name, at: Date.now() - begin })
  },
  complete() {
    this.markPhase('startup_complete')
    isComplete = true
  },
  getPhases: () => [...phases],
}
