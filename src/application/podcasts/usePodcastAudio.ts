import { useShallow } from 'zustand/react/shallow'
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

const setEpisodeQueue = (episodes: PodcastEpisode[]) =>
  usePodcastAudioStore.getState().setQueue(episodes.map(podcastEpisodeToAudioTrack))

/** Has an episode ready in the player. It moves among the episodes given, or else among those that it had. */
export function prepareEpisode(episode: PodcastEpisode, episodes: PodcastEpisode[] = []) {
  const track = podcastEpisodeToAudioTrack(episode)
  const { setCurrentTrack, setCurrentIndex } = usePodcastAudioStore.getState()
  setCurrentTrack(track)
  if (episodes.length) setEpisodeQueue(episodes)
  const position = episodes.findIndex(({ _id }) => _id === episode._id)
  if (position >= 0) setCurrentIndex(position)
  useAudio.getState().loadTrack(track)
}

async function playEpisode(episode: PodcastEpisode, episodes?: PodcastEpisode[]) {
  prepareEpisode(episode, episodes)
  useAudio.getState().play()
  useAudioPlayerModalStore.getState().open()
}

/** The player as the podcasts' screens need it. */
export function usePodcastAudio() {
  const playback = usePodcastAudioStore(
    useShallow((store) => ({
      queue: store.queue,
      currentIndex: store.currentIndex,
      currentTrack: store.currentTrack,
      playbackRate: store.playbackRate,
      isShuffled: store.isShuffled,
      isRepeating: store.isRepeating,
      toggleShuffle: store.toggleShuffle,
      toggleRepeat: store.toggleRepeat,
      isListened: store.isTrackListened,
      markAsNotListened: store.markAsNotListened,
    })),
  )
  return { ...playback, playEpisode, setEpisodeQueue, setPlaybackRate: useAudio((player) => player.setRate) }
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
