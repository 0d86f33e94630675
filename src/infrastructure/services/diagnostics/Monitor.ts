/** Something that watches the running app from `start` to `stop`. What it has seen stays until the next start. */
export abstract class Monitor {
  private end?: () => void
  private startTime = 0

  /** Begins to watch; gives the function that ends it. */
  protected abstract watch(): () => void
  protected abstract forget(): void

  start() {
    if (this.end) return
    this.reset()
    this.end = this.watch()
  }

  stop() {
    this.end?.()
    this.end = undefined
  }

  reset() {
    this.startTime = performance.now()
    this.forget()
  }

  protected get uptimeMs() {
    return this.end ? performance.now() - this.startTime : 0
  }
}

export const mean = (values: number[]) => values.reduce((sum, value) => sum + value, 0) / values.length
