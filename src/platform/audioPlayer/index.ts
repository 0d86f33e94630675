import { createAudioPlayer, type AudioPlayer, type AudioStatus } from 'expo-audio'
import { AUDIO_CONFIG } from '@/shared/config/audio'
import type { OpenSound, SoundState } from './types'

const START = { state: 'paused' as SoundState, position: 0, duration: 0 }

export const openSound: OpenSound = (firstUrl, onReport) => {
  let url = firstUrl
  let player: AudioPlayer | undefined
  let isWanted = false
  let rate = 1
  let last = START

  const stateOf = ({ error, playbackState, playing, isBuffering, isLoaded }: AudioStatus): SoundState => {
    if (error) return 'failed'
    if (playbackState === 'ended') return 'ended'
    if (playing && !isBuffering) return 'playing'
    return isWanted && (isBuffering || !isLoaded) ? 'loading' : 'paused'
  }

  const close = () => {
    player?.removeAllListeners('playbackStatusUpdate')
    player?.pause()
    // Takes it off the library's list alone: it would play on, and keep its memory.
    player?.remove()
    player?.release()
    player = undefined
  }

  const hear = (status: AudioStatus) => {
    const state = stateOf(status)
    // A player that failed has lost its place and does not recover. The next one goes on from there.
    const position = state === 'failed' ? last.position : status.currentTime
    last = { state, position, duration: status.duration || last.duration }
    if (state === 'failed') close()
    // Otherwise a seek would start it by itself.
    else if (state === 'ended' && isWanted) pause()
    onReport(last)
  }

  const open = () => {
    player = createAudioPlayer(url, { updateInterval: AUDIO_CONFIG.PROGRESS_UPDATE_INTERVAL_MS })
    player.addListener('playbackStatusUpdate', hear)
    player.setPlaybackRate(rate, 'medium')
    if (last.position) void player.seekTo(last.position)
    return player
  }

  const pause = () => {
    isWanted = false
    player?.pause()
  }

  return {
    play() {
      isWanted = true
      const opened = player ?? open()
      // It would stay silent at its end.
      if (last.state === 'ended') void opened.seekTo(0)
      opened.play()
    },
    pause,
    seek(position) {
      last = { ...last, position, state: 'paused' }
      void player?.seekTo(position)
    },
    replace(next) {
      isWanted = false
      // With a player of its own: the old one's last reports, still on their way, would pass for the new sound's.
      close()
      url = next
      last = START
    },
    setRate(wanted) {
      rate = wanted
      player?.setPlaybackRate(rate, 'medium')
    },
    release: close,
  }
}
