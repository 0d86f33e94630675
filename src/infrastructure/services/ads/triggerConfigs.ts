import type { InterstitialTrigger, InterstitialTriggerConfig } from '@/domain/entities/interstitial'

const COOLDOWN_MS = 25_000

/** Some reading comes before the first ad. */
const afterReading = {
  cooldownMs: COOLDOWN_MS,
  minArticlesRead: 1,
  minAverageReadingTimeMs: 10_000,
  sessionStartDelayMs: 10_000,
}

const TRIGGER_CONFIGS: Record<InterstitialTrigger, InterstitialTriggerConfig> = {
  nota_to_nota: { ...afterReading, key: 'nota_to_nota', maxPerSession: 10, requireConsecutiveNavigations: 1 },
  nota_to_home: { ...afterReading, key: 'nota_to_home', maxPerSession: 8 },
  // A section is no article, so this move never meets the condition: no ad stands before a section.
  nota_to_section: { ...afterReading, key: 'nota_to_section', maxPerSession: 8, requireConsecutiveNavigations: 1 },
  section_to_nota: { ...afterReading, key: 'section_to_nota', maxPerSession: 10, requireConsecutiveNavigations: 1 },
  custom: { key: 'custom', cooldownMs: COOLDOWN_MS, maxPerSession: 3 },
}

export const getTriggerConfig = (trigger: InterstitialTrigger) => TRIGGER_CONFIGS[trigger]
