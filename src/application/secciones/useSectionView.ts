import { useMemo } from 'react'
import type { NotaSummary } from '@/domain/entities/nota'
import { useMinutoxMinuto } from '../portada/useMinutoxMinuto'
import { cutIntoBlocks, useSectionData } from './useSectionData'

const RUNNING_FEED = 'minuto-x-minuto'
const NONE: NotaSummary[] = []

/** What a section's screen shows. The running feed stands in for one section as soon as it is there. */
export function useSectionView(section: string) {
  const isRunningFeed = section === RUNNING_FEED
  const seccion = useSectionData(section, { enableCarousel: true, enableListNotas: true })
  const minuto = useMinutoxMinuto({ enabled: isRunningFeed })
  const minutoNotas = (isRunningFeed && minuto.data) || undefined
  const minutoBlocks = useMemo(() => cutIntoBlocks(minutoNotas ?? NONE), [minutoNotas])

  if (!minutoNotas) {
    const refreshSection = () => Promise.all([seccion.refreshSection(), isRunningFeed && minuto.refetch()])
    return { ...seccion, minutoNotas, refreshSection }
  }
  return {
    ...minutoBlocks,
    minutoNotas,
    rawNotas: NONE,
    loading: minuto.loading,
    error: minuto.error,
    refreshSection: minuto.refetch,
    hasCachedData: minutoNotas.length > 0,
  }
}
