import { useState } from 'react'
import { pianoRegistrationApi } from '@/infrastructure/api/pianoRegistrationApi'
import { isEmail } from '@/shared/utils/email'
import { useModalManager } from '../overlays/ModalManagerProvider'

/** Asks for the e-mail with a link to a new password, and tells the reader how it went. */
export function useForgotPassword() {
  const { openPromptNow } = useModalManager()
  const [loading, setLoading] = useState(false)

  /** `onConfirm` runs when the reader has read that the link is on its way. Answers whether it is. */
  const sendResetEmail = async (email: string, onConfirm: () => void) => {
    if (loading) return false
    if (!email.trim()) {
      openPromptNow({ type: 'auth.missingEmail' })
      return false
    }
    if (!isEmail(email)) {
      openPromptNow({ type: 'auth.invalidEmail' })
      return false
    }

    setLoading(true)
    const { success, message } = await pianoRegistrationApi.sendResetEmail(email)
    setLoading(false)
    if (success) {
      openPromptNow({
        type: 'auth.forgotPasswordSuccess',
        overrides: { message, actions: [{ label: 'OK', type: 'trigger', id: 'confirm' }] },
        handlers: { confirm: onConfirm },
      })
    } else {
      const isUnknown = message.includes('No hay registro del correo')
      openPromptNow({ type: isUnknown ? 'auth.accountNotFound' : 'auth.genericError', overrides: { message } })
    }
    return success
  }

  return { loading, sendResetEmail }
}
