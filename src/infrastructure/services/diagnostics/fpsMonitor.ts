import { mean, Monitor } from './Monitor'
import { runtimeDiagnostics } from './runtimeDiagnostics'

const FRAME_MS = 16.67
const LATE_MS = 1.5 * FRAME_MS
const JANK_FRAMES = 2
const SEVERE_JANK_FRAMES = 5
const WINDOW = 60
const MAX_DROPS = 30
const MAX_SAMPLES = 1000
const KEPT_SAMPLES = 500

interface FrameDropRecord {
  timestamp: number
  droppedFrames: number
  frameDurationMs: number
}

/** Counts how many frames a second the app draws, and those that came too late. */
export class FPSMonitorService extends Monitor {
  private request = 0
  private lastFrame = 0
  private frames: number[] = []
  private samples: number[] = []
  private drops: FrameDropRecord[] = []
  private counts = { totalFrameDrops: 0, jankEvents: 0, severeJankEvents: 0 }

  protected watch() {
    this.step()
    return () => cancelAnimationFrame(this.request)
  }

  protected forget() {
    this.lastFrame = performance.now()
    this.frames = []
    this.samples = []
    this.drops = []
    this.counts = { totalFrameDrops: 0, jankEvents: 0, severeJankEvents: 0 }
  }

  private step = () => {
    const now = performance.now()
    this.takeFrame(now - this.lastFrame)
    this.lastFrame = now
    this.request = requestAnimationFrame(this.step)
  }

  private takeFrame(duration: number) {
    if (this.frames.length === WINDOW) this.frames.shift()
    this.frames.push(duration)
    if (duration > LATE_MS) this.takeLateFrame(duration)
    if (this.frames.length < WINDOW) return
    this.samples.push(this.getCurrentFPS())
    if (this.samples.length > MAX_SAMPLES) this.samples = this.samples.slice(-KEPT_SAMPLES)
  }

  private takeLateFrame(frameDurationMs: number) {
    const droppedFrames = Math.floor(frameDurationMs / FRAME_MS) - 1
    this.counts.totalFrameDrops += droppedFrames
    if (droppedFrames < JANK_FRAMES) return
    const isSevere = droppedFrames >= SEVERE_JANK_FRAMES
    this.counts.jankEvents++
    if (isSevere) this.counts.severeJankEvents++
    this.drops = [...this.drops, { timestamp: Date.now(), droppedFrames, frameDurationMs }].slice(-MAX_DROPS)
    runtimeDiagnostics.record('fps', isSevere ? 'critical' : 'warn', { droppedFrames, frameDurationMs })
  }

  getCurrentFPS = () => (this.frames.length ? 1000 / mean(this.frames) : 0)

  getReport() {
    const { samples } = this
    const currentFPS = this.getCurrentFPS()
    return {
      currentFPS,
      avgFPS: samples.length ? mean(samples) : currentFPS,
      minFPS: samples.length ? Math.min(...samples) : 0,
      maxFPS: samples.length ? Math.max(...samples) : 0,
      ...this.counts,
      uptimeMs: this.uptimeMs,
      samples: samples.length,
      recentDrops: [...this.drops],
    }
  }
}

export const fpsMonitor = new FPSMonitorService()
