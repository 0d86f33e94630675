import { useState } from 'react'
import { useKeptFresh } from '@/application/common/useKeptFresh'
import { useUserTypeStore } from '@/application/cuenta/useUserTypeStore'
import { useQuiniela } from './useQuiniela'
import { useQuinielaStore } from './useQuinielaStore'

export const useIsAnonymous = () => useUserTypeStore(({ usuario }) => !usuario || usuario.tipoUsuario === 'anonimo')

/** Loads the reader's pools and picks, once. A load that failed is tried again at the next occasion. */
export function useSavedPicks(isEnabled: boolean) {
  const { loadMyPredictions } = useQuiniela()
  const isLoaded = useQuinielaStore(({ predictionsHydrated }) => predictionsHydrated)
  const [hasFailed, setHasFailed] = useState(false)
  const [isLoading, setIsLoading] = useState(false)
  const load = async () => {
    setIsLoading(true)
    setHasFailed(
      await loadMyPredictions().then(
        () => false,
        () => true,
      ),
    )
    setIsLoading(false)
  }
  useKeptFresh(load, isEnabled && !isLoaded)
  return { isLoaded, hasFailed: hasFailed && !isLoaded, isLoading, load }
}

export type SavedPicks = ReturnType<typeof useSavedPicks>
