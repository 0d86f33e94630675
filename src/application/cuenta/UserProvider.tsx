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

export type UserContextValue = ReturnType<typeof selectReader>

export const UserContext = createContext<UserContextValue | null>(null)

/** Who is reading, from the session itself; asks once for the stored one. */
export function useUser(): UserContextValue {
  useEffect(() => void useUserTypeStore.getState().loadUserFromStorage(), [])
  // The same record until one of its members changes.
  return useUserTypeStore(useShallow(selectReader))
}

/** Screens are drawn at once, and again when the stored session is back. */
export const UserProvider = ({ children }: PropsWithChildren) => <UserContext value={useUser()}>{children}</UserContext>

export function useUserContext() {
  const value = useContext(UserContext)
  if (!value) throw new Error('useUserContext debe usarse dentro de <UserProvider>')
  return value
}
