import { useEffect, useEffectEvent } from 'react'
import { isOn, play, useAudio } from '@/application/audio/playback'
import { useAudioTracksStore } from '@/application/audio/useAudioTracksStore'
import { usePodcastAudioStore } from '@/application/audio/usePodcastAudioStore'
import { useFront } from '@/application/layout/screenFrame'
import type { AudioTrack } from '@/domain/entities/audio'
import { AudioManager } from '@/infrastructure/services/audio/AudioManager'

const NONE: AudioTrack[] = []

/** The track that is loaded and those around it: the show's other episodes, or the screen's other articles. */
export function usePlayerQueue() {
  const track = useAudio(({ currentTrack }) => currentTrack)
  const offered = useFront('audioQueue') ?? ''
  const articles = useAudioTracksStore(({ queues }) => queues[offered])
  const episodes = usePodcastAudioStore(({ queue }) => queue)
  const isShuffled = usePodcastAudioStore((state) => state.isShuffled)

  const tracks = (track?.domain === 'podcast' ? episodes : articles) ?? NONE
  const position = tracks.findIndex(({ id }) => id === track?.id)
  const count = tracks.length

  /** After the last comes the first. */
  const move = (step: 1 | -1) => {
    if (count < 2) return
    const others = tracks.filter((_, i) => i !== position)
    const next = isShuffled
      ? others[Math.floor(Math.random() * others.length)]
      : tracks[position < 0 ? 0 : (position + step + count) % count]
    if (next) play(next)
  }

  return { track, tracks, position, move }
}

/** At the end of a track it is repeated, or the next one follows. */
export function useGoOn(goOn: () => void) {
  const handleEnd = useEffectEvent(() => {
    if (usePodcastAudioStore.getState().isRepeating) play()
    else goOn()
  })
  useEffect(
    () =>
      AudioManager.store.subscribe((now, before) => {
        const hasEnded = now.status === 'stopped' && isOn(before) && now.currentTrack === before.currentTrack
        if (hasEnded) handleEnd()
      }),
    [],
  )
}
