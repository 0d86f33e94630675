import { createContext, useContext, useEffect, type PropsWithChildren } from 'react'
import { useShallow } from 'zustand/react/shallow'
import { useUserTypeStore } from './useUserTypeStore'

type SessionState = ReturnType<typeof useUserTypeStore.getState>

const selectReader = (state: SessionState) => ({
  userType: state.userType,
  usuario: state.usuario,
  loading: state.loading,
  error: state.error,
  isLoggedIn: state.userType !== 'anonimo',
  isRegistered: state.userType === 'registrado',
  login: state.login,
  logout: state.logout,
  refreshSessionWithToken: state.refreshSessionWithToken,
  clearError: state.clearError,
  loadUserFromStorage: state.loadUserFromStorage,
  borrarCuenta: state.borrarCuenta,
})

const UserContext = createContext<ReturnType<typeof selectReader> | null>(null)

/** Who is reading. Screens are drawn at once, and again when the stored session is back. */
export function UserProvider({ children }: PropsWithChildren) {
  // The same record until one of its members changes.
  const reader = useUserTypeStore(useShallow(selectReader))
  useEffect(() => void useUserTypeStore.getState().loadUserFromStorage(), [])
  return <UserContext value={reader}>{children}</UserContext>
}

export function useUserContext() {
  const value = useContext(UserContext)
  if (!value) throw new Error('useUserContext debe usarse dentro de <UserProvider>')
  return value
}
