import { useState } from 'react'
import { pianoRegistrationApi, type Registration } from '@/infrastructure/api/pianoRegistrationApi'

/** Opens accounts. `register` never rejects. */
export function useRegister() {
  const [loading, setLoading] = useState(false)
  const [error, setError] = useState<string | null>(null)

  const register = async (registration: Registration) => {
    setLoading(true)
    setError(null)
    const result = await pianoRegistrationApi.register(registration)
    setLoading(false)
    if (!result.success) setError(result.message)
    return result
  }

  return { register, loading, error, clearError: () => setError(null) }
}
