import type { AudioTrack } from '@/domain/entities/audio'
import type { PodcastEpisode } from '@/domain/entities/podcast'
import { ga4Bridge } from '@/infrastructure/services/analytics/ga4Bridge'
import { useAudio } from '../audio/useAudio'
import { useAudioPlayerModalStore } from '../audio/useAudioPlayerModalStore'
import { usePodcastAudioStore } from '../audio/usePodcastAudioStore'

export const podcastEpisodeToAudioTrack = (episode: PodcastEpisode): AudioTrack => ({
  id: episode._id,
  audioUrl: episode.audio,
  title: episode.titulo,
  author: episode.showTitle,
  artwork: episode.imagen,
  duration: episode.duracion,
  domain: 'podcast',
  showTitle: episode.showTitle,
  description: episode.descripcion,
})

/** Has an episode ready in the player, and those among which the player moves. */
export function prepareEpisode(episode: PodcastEpisode, episodes: PodcastEpisode[]) {
  const track = podcastEpisodeToAudioTrack(episode)
  const { setCurrentTrack, setQueue, setCurrentIndex } = usePodcastAudioStore.getState()
  setCurrentTrack(track)
  setQueue(episodes.map(podcastEpisodeToAudioTrack))
  setCurrentIndex(
    Math.max(
      0,
      episodes.findIndex(({ _id }) => _id === episode._id),
    ),
  )
  useAudio.getState().loadTrack(track)
}

export function playEpisode(episode: PodcastEpisode, episodes: PodcastEpisode[]) {
  prepareEpisode(episode, episodes)
  useAudio.getState().play()
  useAudioPlayerModalStore.getState().open()
}

let isCounted = false

// An episode counts once it is heard, whichever button started it, and again when it begins anew.
useAudio.subscribe(({ status, currentTrack: track }) => {
  if (status === 'stopped') isCounted = false
  if (status !== 'playing' || isCounted) return
  isCounted = true
  if (track?.domain !== 'podcast') return
  const { id, showTitle = '', title = '' } = track
  void ga4Bridge.logPodcastEpisodePlay({ episode_id: id, show_title: showTitle, episode_title: title })
})
