import { createStore } from 'zustand/vanilla'
import type { AudioPlaybackStatus, AudioTrack } from '@/domain/entities/audio'
import { openSound } from '@/platform/audioPlayer'
import type { Sound, SoundReport, SoundState } from '@/platform/audioPlayer/types'
import { log } from '@/shared/lib/log'

const IDLE: AudioPlaybackStatus = { status: 'idle', currentTrack: null, currentTime: 0, duration: 0, rate: 1 }

const STATUS_OF: Record<SoundState, AudioPlaybackStatus['status']> = {
  loading: 'loading',
  playing: 'playing',
  paused: 'paused',
  ended: 'stopped',
  failed: 'error',
}

class AudioManagerSingleton {
  /** Always what is heard: it follows the player's own reports. */
  readonly store = createStore<AudioPlaybackStatus>()(() => IDLE)
  private sound?: Sound

  getStatus = () => this.store.getState()

  /** Makes a track ready without starting it. The one that is loaded already stays as it is. */
  load(track: AudioTrack) {
    if (track.id === this.getStatus().currentTrack?.id) return
    this.sound?.release()
    this.sound = openSound(track.audioUrl, this.hear)
    this.store.setState({ ...IDLE, status: 'stopped', currentTrack: track, duration: track.duration })
  }

  play() {
    if (!this.sound) return
    // The reader's tap is answered before the first sound is there.
    if (this.getStatus().status !== 'playing') this.store.setState({ status: 'loading' })
    this.sound.play()
  }

  pause() {
    if (!this.sound) return
    this.store.setState({ status: 'paused' })
    this.sound.pause()
  }

  seek(position: number) {
    if (!this.sound) return
    this.store.setState({ currentTime: position })
    this.sound.seek(position)
  }

  setRate(rate: number) {
    this.sound?.setRate(rate)
    this.store.setState({ rate })
  }

  /** Stops and forgets the current track. */
  unload() {
    this.sound?.release()
    this.sound = undefined
    this.store.setState(IDLE)
  }

  private hear = ({ state, position, duration }: SoundReport) => {
    const { currentTrack, status } = this.getStatus()
    if (state === 'failed' && status !== 'error') log.error('🔊 [Audio] No se pudo reproducir', currentTrack?.audioUrl)
    this.store.setState({
      status: STATUS_OF[state],
      currentTime: position,
      duration: duration || currentTrack?.duration || 0,
    })
  }
}

/** The app's one player: articles read aloud and podcasts, one track at a time. */
export const AudioManager = new AudioManagerSingleton()
