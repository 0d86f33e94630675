import { colors } from '@/presentation/theme/colors'
import { isHostOf } from '@/shared/config/embedHosts'
import { log } from '@/shared/lib/log'
import { createPostStyles } from './PostFrame'
import { SocialEmbedBase, type SocialEmbedConfig } from './SocialEmbedBase'
import type { EmbedProps } from './types'

const config: SocialEmbedConfig = {
  name: 'Instagram',
  primaryColor: colors.instagramPrimary,
  minHeight: 600,
  loadingText: 'Cargando publicación...',
  errorText: 'No se pudo cargar el contenido de Instagram',
  retryText: 'Abrir en Instagram',
}

const styles = createPostStyles({
  card: { minHeight: 600, borderRadius: 16, backgroundColor: colors.instagramBg, elevation: 6 },
})

/** The page that shows a post or a reel with its text. */
export function instagramEmbedAddress(address: string) {
  if (isHostOf('instagram', address) && new URL(address).pathname.startsWith('/embed')) return address
  const code = /\/(?:p|reel)\/([\w-]+)/.exec(address)?.[1]
  if (code) return `https://www.instagram.com/p/${code}/embed/captioned/?cr=1&v=14&wp=1080`
  log.warn('[InstagramEmbed] Could not extract Instagram ID from:', address)
  return address
}

export const InstagramEmbed = ({ element }: EmbedProps) => (
  <SocialEmbedBase element={element} config={config} styles={styles} processUrl={instagramEmbedAddress} />
)
