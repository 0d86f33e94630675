import { useEffect, useEffectEvent, useRef } from 'react'
import { isNotaQueue } from '@/application/audio/queuePaths'
import { routeToSuggestedContext } from '@/application/audio/suggestedContext'
import { getRouteDomain, useActiveAudioDomainStore } from '@/application/audio/useActiveAudioDomainStore'
import { useAudio } from '@/application/audio/useAudio'
import { useAudioPlayerModalStore } from '@/application/audio/useAudioPlayerModalStore'
import { useAudioTracksStore } from '@/application/audio/useAudioTracksStore'
import { usePodcastAudioStore } from '@/application/audio/usePodcastAudioStore'
import { useFrameStore, useFront } from '@/application/layout/screenFrame'
import { useCurrentRoute } from '@/presentation/navigation/useCurrentRoute'

/** Each place has its own sound: what the last one played ends, and an article that is read aloud is made ready. */
export function AudioNavigationListener() {
  const { routeName, params } = useCurrentRoute()
  const place = useFrameStore(({ front }) => front.key)
  const queue = useFront('audioQueue') ?? null
  const article = useAudioTracksStore(({ queues }) =>
    queue && isNotaQueue(queue) ? queues[queue]?.tracks[0] : undefined,
  )

  const entered = useRef(place)
  const enter = useEffectEvent(() => {
    useActiveAudioDomainStore.getState().setActiveDomain(getRouteDomain(routeName), routeName)
    if (place === entered.current) return
    entered.current = place
    const context = routeToSuggestedContext(routeName, params)
    const store = context.type === 'podcast' ? usePodcastAudioStore : useAudioTracksStore
    store.getState().setSuggestedContext(context)
  })
  useEffect(() => {
    enter()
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
