import type { AudioTrack } from '@/domain/entities/audio'

/** The app's one player. It has nothing to play with yet. */
export const AudioManager = {
  /** Prepares a track without starting it. */
  async load(_track: AudioTrack) {},
  /** Stops and forgets the current track. */
  async unload() {},
}
