import type { AudioTrack } from '@/domain/entities/audio'
import type { PodcastEpisode } from '@/domain/entities/podcast'
import { ga4Bridge } from '@/infrastructure/services/analytics/ga4Bridge'
import { AudioManager } from '@/infrastructure/services/audio/AudioManager'
import { load, play } from '../audio/playback'
import { useAudioPlayerModalStore } from '../audio/useAudioPlayerModalStore'
import { usePodcastAudioStore } from '../audio/usePodcastAudioStore'

const toTrack = ({ _id, audio, titulo, imagen, duracion, showTitle }: PodcastEpisode): AudioTrack => ({
  id: _id,
  audioUrl: audio,
  title: titulo,
  artwork: imagen,
  duration: duracion,
  domain: 'podcast',
  showTitle,
})

/** Has an episode ready in the player, and those among which the player moves. */
export function prepareEpisode(episode: PodcastEpisode, episodes: PodcastEpisode[]) {
  usePodcastAudioStore.getState().setQueue(episodes.map(toTrack))
  load(toTrack(episode))
}

export function playEpisode(episode: PodcastEpisode, episodes: PodcastEpisode[]) {
  prepareEpisode(episode, episodes)
  play()
  useAudioPlayerModalStore.getState().open()
}

let isCounted = false

// An episode counts once it is heard, whichever button started it, and again when it begins anew.
AudioManager.store.subscribe(({ status, currentTrack: track }) => {
  if (status === 'stopped') isCounted = false
  if (status !== 'playing' || isCounted) return
  isCounted = true
  if (track?.domain !== 'podcast') return
  const { id, showTitle = '', title = '' } = track
  void ga4Bridge.logPodcastEpisodePlay({ episode_id: id, show_title: showTitle, episode_title: title })
})
