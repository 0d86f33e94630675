import { useEffect } from 'react'
import { getRouteDomain, useActiveAudioDomainStore } from '@/application/audio/useActiveAudioDomainStore'
import { useAudio } from '@/application/audio/useAudio'
import { useAudioPlayerModalStore } from '@/application/audio/useAudioPlayerModalStore'
import { isNotaQueue } from '@/application/audio/useAudioQueue'
import { useAudioTracksStore } from '@/application/audio/useAudioTracksStore'
import { useFrameStore, useFront } from '@/application/layout/screenFrame'
import { useCurrentRouteName } from '@/presentation/navigation/useCurrentRoute'

/** Each place has its own sound: what the last one played ends, and an article that is read aloud is made ready. */
export function AudioNavigationListener() {
  const routeName = useCurrentRouteName()
  const place = useFrameStore(({ front }) => front.key)
  const queue = useFront('audioQueue') ?? null
  const article = useAudioTracksStore(({ queues }) =>
    queue && isNotaQueue(queue) ? queues[queue]?.tracks[0] : undefined,
  )

  useEffect(() => {
    useActiveAudioDomainStore.getState().setActiveDomain(getRouteDomain(routeName), routeName)
  }, [routeName])
  useEffect(() => {
    useAudioTracksStore.getState().setActiveSectionPath(queue)
    return leave
  }, [place, queue])
  // React runs the clean-up above before any effect of the new place, whichever screen it belongs to.
  useEffect(() => {
    if (article) useAudio.getState().loadTrack(article)
  }, [place, article])

  return null
}

function leave() {
  useAudio.getState().unload()
  useAudioTracksStore.getState().clearActiveQueue()
  useAudioPlayerModalStore.getState().close()
}
