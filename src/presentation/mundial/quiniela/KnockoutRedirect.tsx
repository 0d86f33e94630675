import { StyleSheet, Text } from 'react-native'
import { openUrl } from '@/platform/openUrl'
import { PressableLink } from '@/presentation/atoms/PressableLink'
import { colors } from '@/presentation/theme/colors'
import { FONT_FAMILY, FONT_SIZE } from '@/presentation/theme/layoutTokens'
import { setting } from '@/shared/config/settings'
import { log } from '@/shared/lib/log'
import { quinielaStyles as shared } from './quinielaStyles'

const SITE = `${setting('MUNDIAL_SITE_ORIGIN').replace(/\/$/, '')}/`
const HOST = URL.canParse(SITE) ? new URL(SITE).hostname : SITE

const openSite = () =>
  void openUrl
    .open(SITE)
    .catch((error: unknown) => log.warn('[MundialQuiniela] no se pudo abrir quiniela web', { SITE, error }))

/** The rounds after the groups are picked on the World Cup's website. */
export function KnockoutRedirect({ isReady, waitingText }: { isReady: boolean; waitingText: string }) {
  if (!isReady) {
    return (
      <>
        <Text style={shared.text}>{waitingText}</Text>
        <Text style={shared.note}>Rondas: 16vos, 8vos, 4tos, semis y final.</Text>
      </>
    )
  }
  return (
    <>
      <Text style={shared.text}>Continúa con tus predicciones en la siguiente página:</Text>
      <PressableLink
        href={SITE}
        aria-label={`Abrir ${HOST}`}
        accessibilityHint="Abre el sitio en el navegador"
        onPress={openSite}
        style={styles.link}
      >
        <Text style={styles.linkText}>{SITE}</Text>
      </PressableLink>
    </>
  )
}

const styles = StyleSheet.create({
  link: { minHeight: 48, justifyContent: 'center' },
  linkText: {
    color: colors.azulTrevandal,
    fontFamily: FONT_FAMILY.bold,
    fontSize: FONT_SIZE.sm,
    textDecorationLine: 'underline',
  },
})
