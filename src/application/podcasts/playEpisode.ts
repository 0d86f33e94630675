import type { AudioTrack } from '@/domain/entities/audio'
import type { PodcastEpisode, PodcastShow } from '@/domain/entities/podcast'
import { ga4Bridge } from '@/infrastructure/services/analytics/ga4Bridge'
import { AudioManager } from '@/infrastructure/services/audio/AudioManager'
import { load, play } from '../audio/playback'
import { useAudioPlayerModalStore } from '../audio/useAudioPlayerModalStore'
import { usePodcastAudioStore } from '../audio/usePodcastAudioStore'

const toTrack = ({ id, audio, titulo, imagen, duracion, showTitle }: PodcastEpisode): AudioTrack => ({
  id,
  audioUrl: audio,
  title: titulo,
  artwork: imagen,
  duration: duracion,
  domain: 'podcast',
  showTitle,
})

/** Has an episode ready in the player, and the others of its show after it. */
export function prepareEpisode(episode: PodcastEpisode, { recientes }: PodcastShow) {
  usePodcastAudioStore.getState().setQueue(recientes.map(toTrack))
  load(toTrack(episode))
}

export function playEpisode(episode: PodcastEpisode, show: PodcastShow) {
  prepareEpisode(episode, show)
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
