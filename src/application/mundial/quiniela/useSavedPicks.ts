import { useState } from 'react'
import { useKeptFresh } from '@/application/common/useKeptFresh'
import { useUserTypeStore } from '@/application/cuenta/useUserTypeStore'
import { useQuiniela } from './useQuiniela'
import { useQuinielaStore } from './useQuinielaStore'

export const useIsAnonymous = () => useUserTypeStore(({ usuario }) => !usuario || usuario.tipoUsuario === 'anonimo')

/** Loads what the reader has picked, once. A load that failed is tried again at the next occasion. */
export function useSavedPicks(isEnabled: boolean) {
  const { loadMyPredictions } = useQuiniela()
  const isLoaded = useQuinielaStore(({ predictionsHydrated }) => predictionsHydrated)
  const [hasFailed, setHasFailed] = useState(false)
  const load = () =>
    loadMyPredictions().then(
      () => setHasFailed(false),
      () => setHasFailed(true),
    )
  useKeptFresh(load, isEnabled && !isLoaded)
  return { hasFailed: hasFailed && !isLoaded, load }
}
