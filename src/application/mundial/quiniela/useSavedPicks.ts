import { useKeptFresh } from '@/application/common/useKeptFresh'
import { useUserTypeStore } from '@/application/cuenta/useUserTypeStore'
import { useQuiniela } from './useQuiniela'
import { useQuinielaStore } from './useQuinielaStore'

export const useIsAnonymous = () => useUserTypeStore(({ usuario }) => !usuario || usuario.tipoUsuario === 'anonimo')

/** Loads what the reader has picked, once. A load that failed is tried again at the next occasion. */
export function useSavedPicks(isEnabled: boolean) {
  const { loadMyPredictions } = useQuiniela()
  const isLoaded = useQuinielaStore(({ predictionsHydrated }) => predictionsHydrated)
  // It reports its failures itself, and the reader can pick all the same.
  useKeptFresh(() => loadMyPredictions().catch(() => {}), isEnabled && !isLoaded)
}
