import { useEffect } from 'react'
import { useAudioTracksStore } from '@/application/audio/useAudioTracksStore'
import { useFront } from '@/application/layout/screenFrame'
import { useCurrentRoute } from '@/presentation/navigation/useCurrentRoute'
import { AudioManager } from '@/infrastructure/services/audio/AudioManager'

/** Each place has its own sound: what the last one offered ends, and the player gets the queue of the new one. */
export function AudioNavigationListener() {
  const { routeKey } = useCurrentRoute()
  const audioQueue = useFront('audioQueue')

  useEffect(() => {
    const { queues, setActiveSectionPath, setAudioFetchError } = useAudioTracksStore.getState()
    setAudioFetchError(false)
    if (audioQueue && queues[audioQueue]?.tracks.length) setActiveSectionPath(audioQueue)
    return () => {
      void AudioManager.unload()
      useAudioTracksStore.getState().clearActiveQueue()
    }
  }, [routeKey, audioQueue])

  return null
}
