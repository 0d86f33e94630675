import type { AudioTrack } from '@/domain/entities/audio'
import type { PodcastEpisode, PodcastShow } from '@/domain/entities/podcast'
import { ga4Bridge } from '@/infrastructure/services/analytics/ga4Bridge'
import { AudioManager } from '@/infrastructure/services/audio/AudioManager'
import { isOn, load, play } from '../audio/playback'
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
  playPodcast(toTrack(episode))
  useAudioPlayerModalStore.getState().open()
}

/** A play counts once it is heard. */
export function playPodcast(track: AudioTrack) {
  const status = AudioManager.getStatus()
  if (status.currentTrack?.id === track.id && isOn(status)) return
  play(track)
  const stop = AudioManager.store.subscribe(() => {
    const now = AudioManager.getStatus()
    const isWaiting = now.status === 'loading' && now.currentTrack?.id === track.id
    if (!isWaiting) stop()
    if (now.status !== 'playing' || now.currentTrack?.id !== track.id) return
    const { id, showTitle = '', title = '' } = track
    void ga4Bridge.logPodcastEpisodePlay({ episode_id: id, show_title: showTitle, episode_title: title })
  })
}
