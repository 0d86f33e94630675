import { useEffect } from 'react'
import { load } from '@/application/audio/playback'
import { useAudioPlayerModalStore } from '@/application/audio/useAudioPlayerModalStore'
import { isNotaQueue } from '@/application/audio/useAudioQueue'
import { useAudioTracksStore } from '@/application/audio/useAudioTracksStore'
import { useFrameStore, useFront } from '@/application/layout/screenFrame'
import { AudioManager } from '@/infrastructure/services/audio/AudioManager'

/** Each place has its own sound: what the last one played ends, and an article that is read aloud is made ready. */
export function AudioNavigationListener() {
  const place = useFrameStore(({ front }) => front.key)
  const queue = useFront('audioQueue') ?? ''
  const article = useAudioTracksStore(({ queues }) => (isNotaQueue(queue) ? queues[queue]?.[0] : undefined))

  useEffect(() => leave, [place, queue])
  // React runs the clean-up above before any effect of the new place, whichever screen it belongs to.
  useEffect(() => {
    if (article) load(article)
  }, [place, article])

  return null
}

function leave() {
  AudioManager.unload()
  useAudioPlayerModalStore.getState().close()
}
