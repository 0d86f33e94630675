import { colors } from '@/presentation/theme/colors'
import { RADIUS } from '@/presentation/theme/layoutTokens'
import { createPostStyles } from './PostFrame'
import { SocialEmbedBase, type SocialEmbedConfig } from './SocialEmbedBase'
import type { EmbedProps } from './types'
import { X_PLATFORM, xEmbedAddress, xPostPage } from './xPost'

const config: SocialEmbedConfig = {
  name: 'X (Twitter)',
  primaryColor: colors.twitterPrimary,
  minHeight: 560,
  loadingText: 'Cargando tweet...',
  errorText: 'No se pudo cargar el contenido de X',
  retryText: 'Abrir en X',
}

const styles = createPostStyles({
  card: { minHeight: 500, borderRadius: RADIUS.xl, backgroundColor: colors.white, elevation: 5 },
})

export const TwitterEmbed = ({ element }: EmbedProps) => (
  <SocialEmbedBase
    element={element}
    config={config}
    styles={styles}
    processUrl={xEmbedAddress}
    buildHtml={xPostPage}
    baseUrl={X_PLATFORM}
  />
)
