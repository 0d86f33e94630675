import { createContext, useContext, type PropsWithChildren } from 'react'
import type { UserType, Usuario } from '@/domain/entities/usuario'

interface UserContextValue {
  userType: UserType
  usuario: Usuario | null
  loading: boolean
  isLoggedIn: boolean
}

const anonymous: UserContextValue = { userType: 'anonimo', usuario: null, loading: false, isLoggedIn: false }

const UserContext = createContext<UserContextValue | null>(null)

/** Who is reading. Everybody is anonymous until accounts exist. */
export function UserProvider({ children }: PropsWithChildren) {
  return <UserContext value={anonymous}>{children}</UserContext>
}

export function useUserContext() {
  const value = useContext(UserContext)
  if (!value) throw new Error('useUserContext must be used within a UserProvider')
  return value
}
