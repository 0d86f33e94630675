import { clipboard } from '@/platform/clipboard'
import { openUrl } from '@/platform/openUrl'
import { share } from '@/platform/share'
import { log } from '@/shared/lib/log'
import type { ShareChannel, ShareContent, ShareNetwork, ShareResult } from './shareTypes'

const facebookSharer = (url: string) => `https://www.facebook.com/sharer/sharer.php?u=${url}`

/** Where each network takes a text: in its own app, and on its website for readers without the app. */
const NETWORKS: Record<ShareNetwork, (content: { url: string; message: string }) => { app: string; web: string }> = {
  whatsapp: ({ message }) => ({
    app: `whatsapp://send?text=${encodeURIComponent(message)}`,
    web: `https://wa.me/?text=${encodeURIComponent(message)}`,
  }),
  facebook: ({ url }) => ({
    app: `fb://facewebmodal/f?href=${encodeURIComponent(facebookSharer(url))}`,
    web: facebookSharer(encodeURIComponent(url)),
  }),
  x: ({ message }) => ({
    app: `twitter://post?message=${encodeURIComponent(message)}`,
    web: `https://x.com/intent/tweet?text=${encodeURIComponent(message)}`,
  }),
  telegram: ({ url, message }) => {
    const query = `url=${encodeURIComponent(url)}&text=${encodeURIComponent(message)}`
    return { app: `tg://msg_url?${query}`, web: `https://t.me/share/url?${query}` }
  },
}

/** Shares an article. Every operation settles with how it ended. */
export class ShareService {
  async shareWithSystemSheet(content: ShareContent): Promise<ShareResult> {
    try {
      return await share.share(content)
    } catch (error) {
      log.warn('Share sheet error', error)
      return { channel: 'system-sheet', status: 'error', error }
    }
  }

  async shareToPlatform({ channel, content }: { channel: ShareChannel; content: ShareContent }): Promise<ShareResult> {
    if (channel === 'system-sheet') return this.shareWithSystemSheet(content)
    if (channel === 'copy-link') return this.copyLink(content)
    try {
      const addresses = NETWORKS[channel]?.(content)
      if (!addresses) throw new Error(`Schema no configurado para ${channel}`)
      await openUrl.open((await openUrl.canOpen(addresses.app)) ? addresses.app : addresses.web)
      return { channel, status: 'success' }
    } catch (error) {
      log.warn('Intent share error', { channel, error })
      return { channel, status: 'error', error }
    }
  }

  async copyLink({ url }: ShareContent): Promise<ShareResult> {
    try {
      await clipboard.setText(url)
      return { channel: 'copy-link', status: 'success' }
    } catch (error) {
      return { channel: 'copy-link', status: 'error', error }
    }
  }

  presentShareOptions = (content: ShareContent) => this.shareWithSystemSheet(content)
}

let service: ShareService | undefined

export const getShareService = () => (service ??= new ShareService())

export const resetShareService = () => {
  service = undefined
}
