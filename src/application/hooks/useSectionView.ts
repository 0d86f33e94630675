import type { NotaSummary } from '@/domain/entities/nota'
import { cutIntoBlocks, useSectionData } from './useSectionData'
import { useMinutoxMinuto } from './useMinutoxMinuto'

const RUNNING_FEED = 'minuto-x-minuto'
const NO_CARDS: NotaSummary[] = []

/** What a section's screen shows. The running feed stands in for one section as soon as it is there. */
export function useSectionView(section: string) {
  const isRunningFeed = section === RUNNING_FEED
  const minuto = useMinutoxMinuto({ enabled: isRunningFeed })
  const seccion = useSectionData(section, { enableCarousel: true, enableListNotas: true })

  if (!isRunningFeed || !minuto.data) return { ...seccion, minutoNotas: undefined }
  return {
    ...cutIntoBlocks(minuto.data),
    rawNotas: NO_CARDS,
    loading: minuto.loading,
    error: minuto.error,
    refreshSection: minuto.refetch,
    hasCachedData: minuto.data.length > 0,
    minutoNotas: minuto.data,
  }
}
