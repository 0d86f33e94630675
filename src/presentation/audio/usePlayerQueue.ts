import { useEffect, useEffectEvent } from 'react'
import { isOn, useAudio } from '@/application/audio/useAudio'
import { useAudioTracksStore } from '@/application/audio/useAudioTracksStore'
import { otherThan, usePodcastAudioStore } from '@/application/audio/usePodcastAudioStore'
import type { AudioTrack } from '@/domain/entities/audio'

const NONE: AudioTrack[] = []

/** The track that is loaded and those around it: the show's other episodes, or the screen's other articles. */
export function usePlayerQueue() {
  const track = useAudio(({ currentTrack }) => currentTrack)
  const articles = useAudioTracksStore((state) => state.getActiveQueue()?.tracks)
  const episodes = usePodcastAudioStore(({ queue }) => queue)
  const isPodcast = track?.domain === 'podcast'

  const tracks = (isPodcast ? episodes : articles) ?? NONE
  const position = tracks.findIndex(({ id }) => id === track?.id)
  const count = tracks.length

  const start = (chosen: AudioTrack) => {
    const podcasts = usePodcastAudioStore.getState()
    if (isPodcast) podcasts.setCurrentTrack(chosen)
    const queue = isPodcast ? podcasts : useAudioTracksStore.getState()
    queue.setCurrentIndex(tracks.indexOf(chosen))
    const { loadTrack, play } = useAudio.getState()
    loadTrack(chosen)
    play()
  }

  /** After the last comes the first. */
  const move = (step: 1 | -1) => {
    if (count < 2) return
    const next = useAudio.getState().isShuffled
      ? otherThan(tracks, position)
      : tracks[position < 0 ? 0 : (position + step + count) % count]
    if (next) start(next)
  }

  return { track, tracks, position, start, move }
}

/** At the end of a track it is repeated, or the next one follows. */
export function useGoOn(goOn: () => void) {
  const handleEnd = useEffectEvent(() => {
    const { isRepeating, play } = useAudio.getState()
    if (isRepeating) play()
    else goOn()
  })
  useEffect(
    () =>
      useAudio.subscribe((now, before) => {
        const hasEnded = now.status === 'stopped' && isOn(before) && now.currentTrack === before.currentTrack
        if (hasEnded) handleEnd()
      }),
    [],
  )
}
