import { followReader } from '@/application/cuenta/readerChange'
import { useForgotPassword } from '@/application/cuenta/useForgotPassword'
import { useModalManager } from '@/application/overlays/ModalManagerProvider'
import { isEmail } from '@/shared/utils/email'

/** Checks an address, asks for its link, and tells the reader how it went. */
export function useResetLink() {
  const { openPromptNow } = useModalManager()
  const { loading, sendResetEmail } = useForgotPassword()

  /** `onConfirm` runs when the reader has read that the link is on its way. Answers whether it is. */
  const send = async (email: string, onConfirm?: () => void) => {
    if (loading) return false
    const fault = !email.trim() ? 'auth.missingEmail' : isEmail(email) ? null : 'auth.invalidEmail'
    if (fault) {
      openPromptNow({ type: fault })
      return false
    }
    const isSameReader = followReader()
    const { success, message } = await sendResetEmail(email)
    if (!isSameReader()) return success
    if (success) {
      openPromptNow({
        type: 'auth.forgotPasswordSuccess',
        overrides: { message, actions: [{ label: 'OK', action: { type: 'trigger', id: 'confirm' } }] },
        handlers: { confirm: () => onConfirm?.() },
      })
    } else {
      const isUnknown = message.includes('No hay registro del correo')
      openPromptNow({ type: isUnknown ? 'auth.accountNotFound' : 'auth.genericError', overrides: { message } })
    }
    return success
  }

  return { loading, send }
}
