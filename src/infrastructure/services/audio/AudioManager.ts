import type { AudioPlaybackStatus, AudioTrack } from '@/domain/entities/audio'
import { openSound } from '@/platform/audioPlayer'
import type { Sound, SoundReport, SoundState } from '@/platform/audioPlayer/types'
import { audioError } from '@/shared/lib/audioLog'

type Status = AudioPlaybackStatus['status']

interface AudioEvents {
  state: Status
  /** In seconds, and as a share of the whole. */
  progress: { currentTime: number; duration: number; progress: number }
  trackChange: AudioTrack | null
  error: { message: string; code: 'LOAD_ERROR' | 'REPLACE_ERROR' }
}

type Listeners = { [Name in keyof AudioEvents]: Set<(payload: AudioEvents[Name]) => void> }

const IDLE: AudioPlaybackStatus = {
  status: 'idle',
  currentTrack: null,
  currentTime: 0,
  duration: 0,
  rate: 1,
  isPlaying: false,
  isLoading: false,
}

const STATUS_OF: Record<SoundState, Status> = {
  loading: 'loading',
  playing: 'playing',
  paused: 'paused',
  ended: 'stopped',
  failed: 'error',
}

class AudioManagerSingleton {
  private sound?: Sound
  /** What to call it if the current track fails. */
  private failure: AudioEvents['error']['code'] = 'LOAD_ERROR'
  /** Always what is heard: it follows the player's own reports. */
  private now = IDLE
  private listeners: Listeners = { state: new Set(), progress: new Set(), trackChange: new Set(), error: new Set() }

  getStatus = () => this.now

  /** Makes a track ready without starting it. The one that is loaded already stays as it is. */
  async load(track: AudioTrack) {
    if (track.id === this.now.currentTrack?.id) return
    this.failure = 'LOAD_ERROR'
    this.sound?.release()
    this.sound = openSound(track.audioUrl, this.hear)
    this.change({ ...IDLE, status: 'stopped', currentTrack: track, duration: track.duration })
  }

  /** Goes over to another track with the same player. */
  async replaceSource(track: AudioTrack) {
    if (!this.sound) return this.load(track)
    this.failure = 'REPLACE_ERROR'
    this.sound.replace(track.audioUrl)
    this.change({ status: 'stopped', currentTrack: track, currentTime: 0, duration: track.duration })
  }

  play() {
    if (!this.sound) return
    // The reader's tap is answered before the first sound is there.
    if (!this.now.isPlaying) this.change({ status: 'loading' })
    this.sound.play()
  }

  pause() {
    if (!this.sound) return
    this.change({ status: 'paused' })
    this.sound.pause()
  }

  /** Back to the start, in silence. */
  async stop() {
    this.pause()
    void this.seek(0)
    if (this.sound) this.change({ status: 'stopped' })
  }

  async seek(position: number) {
    if (!this.sound) return
    this.change({ currentTime: position })
    this.sound.seek(position)
  }

  setRate(rate: number) {
    this.sound?.setRate(rate)
    this.change({ rate })
  }

  /** Stops and forgets the current track. */
  unload() {
    this.sound?.release()
    this.sound = undefined
    this.change(IDLE)
  }

  /** Gives back what ends it. */
  on<Name extends keyof AudioEvents>(event: Name, listener: (payload: AudioEvents[Name]) => void) {
    this.listeners[event].add(listener)
    return () => this.off(event, listener)
  }

  off<Name extends keyof AudioEvents>(event: Name, listener: (payload: AudioEvents[Name]) => void) {
    this.listeners[event].delete(listener)
  }

  private emit<Name extends keyof AudioEvents>(event: Name, payload: AudioEvents[Name]) {
    for (const listener of this.listeners[event]) {
      try {
        listener(payload)
      } catch (error) {
        audioError(`Error in ${event} listener:`, error)
      }
    }
  }

  private change(news: Partial<AudioPlaybackStatus>) {
    const before = this.now
    const { status, currentTrack, currentTime, duration } = (this.now = { ...before, ...news })
    this.now.isPlaying = status === 'playing'
    this.now.isLoading = status === 'loading'

    if (currentTrack !== before.currentTrack) this.emit('trackChange', currentTrack)
    if (status !== before.status) this.emit('state', status)
    if (currentTime !== before.currentTime || duration !== before.duration) {
      this.emit('progress', { currentTime, duration, progress: duration ? currentTime / duration : 0 })
    }
  }

  private hear = ({ state, position, duration }: SoundReport) => {
    const { currentTrack, status } = this.now
    this.change({
      status: STATUS_OF[state],
      currentTime: position,
      duration: duration || currentTrack?.duration || 0,
    })
    if (state !== 'failed' || status === 'error') return
    const message = `No se pudo reproducir ${currentTrack?.audioUrl}`
    audioError(message)
    this.emit('error', { message, code: this.failure })
  }
}

/** The app's one player: articles read aloud and podcasts, one track at a time. */
export const AudioManager = new AudioManagerSingleton()
