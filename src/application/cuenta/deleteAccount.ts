import type { Usuario } from '@/domain/entities/usuario'
import { pianoApi } from '@/infrastructure/api/pianoApi'
import { pianoProfileService } from '@/infrastructure/api/pianoProfileService'

/** Whose deletion was asked for in this run and not answered. It may have been done, and is refused from then on. */
let unanswered: string | undefined

/** Has an account deleted. When the answer is lost and the account is the reader's own, it is looked for. */
export async function deleteAccount(reader: Usuario | null, email: string, password: string) {
  const isOwn = reader?.email.toLowerCase() === email.toLowerCase()
  try {
    const answer = await pianoApi.deleteAccount(email, password)
    const isInDoubt = !answer.success && isOwn && reader.id === unanswered
    if (!isInDoubt || !(await isGone(reader.id, email, password))) return answer
  } catch (error) {
    if (!isOwn) throw error
    unanswered = reader.id
    if (!(await isGone(reader.id, email, password))) throw error
  }
  return { success: true, message: '' }
}

/** Takes no failure for an answer, nor one refusal alone: a living account must not lose its reader. */
async function isGone(id: string, email: string, password: string) {
  const { isUnknown } = await pianoProfileService.getUserProfile(id)
  if (!isUnknown) return false
  return pianoApi.login(email, password).then(
    (answer) => 'refusal' in answer,
    () => false,
  )
}
