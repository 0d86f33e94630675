import type { Pool } from '@/domain/entities/quiniela'
import { showShareMenu } from '@/infrastructure/services/share/share-utils'
import { setting } from '@/shared/config/settings'
import { showBottomToast } from '@/shared/utils/showBottomToast'

const ORIGIN = setting('MUNDIAL_SITE_ORIGIN').replace(/\/$/, '')

/** The pool that an invitation leads to, whatever site it is on. Many paste the whole message. */
export const invitedPool = (text: string) =>
  (text.match(/[a-z]+:\/\/\S+/gi) ?? [])
    .map((address) => URL.canParse(address) && new URL(address).searchParams.get('poolSlug'))
    .find(Boolean)

export async function sharePool({ slug, name, code }: Pool) {
  const url = `${ORIGIN}?poolSlug=${slug}`
  const { channel, status } = await showShareMenu({
    url,
    title: `Únete a mi quiniela “${name}”`,
    message: `Te invito a mi quiniela del Mundial 2026 “${name}”. Código: ${code}. Entra aquí: ${url}`,
  })
  // Where there is nothing to choose from, the reader sees nothing happen.
  if (channel === 'copy-link' && status === 'success') showBottomToast('Enlace copiado.')
}
