import { device } from '@/platform/device'
import { runtimeDiagnostics } from './runtimeDiagnostics'

export type DeviceTier = 'low' | 'mid' | 'high'

export interface DeviceTierThresholds {
  renderWarnMs: number
  renderCriticalMs: number
  minAcceptableFps: number
  memoryWarnMB: number
  imagePreloadLimit: number
}

export interface DeviceClassification {
  tier: DeviceTier
  /** 0 to 100. */
  score: number
  details: {
    totalMemoryMB: number | null
    brand: string
    modelName: string
    osVersion: string
    platform: 'android'
    apiLevel: number | null
    isEmulator: boolean
  }
  thresholds: DeviceTierThresholds
}

const limits = (
  renderWarnMs: number,
  renderCriticalMs: number,
  minAcceptableFps: number,
  memoryWarnMB: number,
  imagePreloadLimit: number,
): DeviceTierThresholds => ({ renderWarnMs, renderCriticalMs, minAcceptableFps, memoryWarnMB, imagePreloadLimit })

const THRESHOLDS: Record<DeviceTier, DeviceTierThresholds> = {
  low: limits(33.34, 50, 24, 150, 3),
  mid: limits(16.67, 33.34, 45, 250, 6),
  high: limits(8.33, 16.67, 55, 400, 10),
}

/** Below so many megabytes, the score of the memory. */
const MEMORY_SCORES = [
  [1500, 10],
  [2500, 25],
  [3500, 40],
  [5000, 60],
  [7000, 75],
  [Infinity, 90],
] as const

const apiAdjustment = (apiLevel: number | null) => {
  if (apiLevel === null) return 0
  if (apiLevel < 26) return -20
  if (apiLevel < 29) return -10
  return apiLevel >= 33 ? 5 : 0
}

/** Sorts the device once per run into weak, ordinary and strong. */
export class DeviceTierClassifierService {
  private classification: DeviceClassification | null = null

  calculateScore(totalMemoryMB: number | null, apiLevel: number | null) {
    const memory = totalMemoryMB === null ? 50 : MEMORY_SCORES.find(([below]) => totalMemoryMB < below)![1]
    return Math.min(100, Math.max(0, memory + apiAdjustment(apiLevel)))
  }

  scoreToTier = (score: number): DeviceTier => (score < 30 ? 'low' : score < 65 ? 'mid' : 'high')

  async classify(): Promise<DeviceClassification> {
    if (this.classification) return this.classification
    const { totalMemory, apiLevel, brand, model: modelName, systemVersion: osVersion } = device
    const totalMemoryMB = totalMemory ? totalMemory / 1_048_576 : null
    const score = this.calculateScore(totalMemoryMB, apiLevel)
    const tier = this.scoreToTier(score)
    const platform = 'android' as const
    const details = { totalMemoryMB, brand, modelName, osVersion, platform, apiLevel, isEmulator: !device.isPhysical }
    this.classification = { tier, score, details, thresholds: THRESHOLDS[tier] }
    runtimeDiagnostics.record('device', 'info', { tier, score, ...details })
    return this.classification
  }

  getCachedClassification = () => this.classification
  getThresholds = () => this.classification?.thresholds ?? THRESHOLDS.mid
}

export const deviceTierClassifier = new DeviceTierClassifierService()
