export const AUDIO_CONFIG = {
  /** The newspaper's name at the audio service. */
  SITE: 'ruredezevuv',
  DEFAULT_LIMIT: 10,
  REQUEST_TIMEOUT_MS: 10_000,
  /** For so long the front page keeps its queue. */
  CACHE_TTL_MS: 24 * 60 * 60_000,
  /** How often the player tells its position. */
  PROGRESS_UPDATE_INTERVAL_MS: 500,
  STORAGE_KEYS: { NOTA_AUDIO: 'nota-audio-storage', PODCAST_AUDIO: 'podcast-audio-storage' },
  PLAYBACK_RATES: [1, 1.25, 1.5, 1.75, 2],
  DEFAULT_RATE: 1,
  SKIP_SECONDS: 10,
  /** Where the floating button stands until the reader moves it, and what is less than a move. */
  FAB: { DEFAULT_DOCK: 'right', DEFAULT_RELATIVE_Y: 0.7, DRAG_THRESHOLD_PX: 10 },
} as const

/** Little more than a goodbye follows after this share of a track. */
export const LISTENED_THRESHOLD = 0.95
