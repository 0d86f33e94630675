import type { AccountResult } from '@/domain/entities/usuario'
import { ApiError } from '@/infrastructure/api/client'
import { followReader } from './readerChange'
import { useUserTypeStore } from './useUserTypeStore'

const session = useUserTypeStore.getState
const accessToken = () => session().usuario?.accessToken

let renewal: Promise<AccountResult> | undefined

/** Callers at the same time share one renewal. It ends the session when the account back end refuses that too. */
const renew = () =>
  (renewal ??= session()
    .refreshSessionWithToken(undefined, true)
    .finally(() => (renewal = undefined)))

/** Calls a service with the reader's access token. One that is refused is renewed once, and the call repeated once. */
export async function withAccessToken<T>(call: (accessToken: string) => Promise<T>): Promise<T> {
  const token = accessToken()
  if (!token) throw new Error('accessToken no disponible')
  const isSameReader = followReader()
  try {
    return await call(token)
  } catch (error) {
    if (!(error instanceof ApiError) || error.status !== 401) throw error
    if (accessToken() === token && !(await renew()).success) throw error
    const renewed = accessToken()
    if (!renewed || !isSameReader()) throw error
    return call(renewed)
  }
}
