import type { InterstitialContext, InterstitialTrigger } from '@/domain/entities/interstitial'

const isArticle = (screen: string) => /nota|opinion|columnista|redactor/.test(screen)
const isSection = (screen: string) => /seccion|section/.test(screen)

/** Which kind of move this is for the pacing of full-screen ads; null where none may be shown. */
export function determineTriggerType(
  context: Pick<InterstitialContext, 'fromScreen' | 'toScreen'>,
): InterstitialTrigger | null {
  const from = context.fromScreen.toLowerCase().trim()
  const to = context.toScreen.toLowerCase().trim()
  if (!from || !to) return null
  if (isArticle(from)) {
    if (isArticle(to)) return 'nota_to_nota'
    if (to.includes('home')) return 'nota_to_home'
    if (isSection(to)) return 'nota_to_section'
  }
  return isSection(from) && isArticle(to) ? 'section_to_nota' : null
}
