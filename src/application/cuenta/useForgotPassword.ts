import { useState } from 'react'
import { pianoRegistrationApi } from '@/infrastructure/api/pianoRegistrationApi'

/** Has a link to a new password sent. `sendResetEmail` never rejects. */
export function useForgotPassword() {
  const [loading, setLoading] = useState(false)
  const [error, setError] = useState<string | null>(null)

  const sendResetEmail = async (email: string) => {
    setLoading(true)
    setError(null)
    const result = await pianoRegistrationApi.sendResetEmail(email)
    setLoading(false)
    if (!result.success) setError(result.message)
    return result
  }

  return { loading, error, sendResetEmail, clearError: () => setError(null) }
}
