import type { PageData } from '@/domain/entities/flipbook'
import {
  downloadHemerotecaThumbnail,
  fetchHemerotecaPages,
  signHemerotecaImage,
  signHemerotecaThumbnails,
} from '@/infrastructure/api/hemerotecaApi'
import { setting } from '@/shared/config/settings'
import { assertHemerotecaFullQualityPage } from '@/shared/utils/hemerotecaQuality'
import type { HemerotecaPage } from '@/shared/utils/parsers/parseHemeroteca'

const SETTINGS = [
  'HEMEROTECA_FEED_URL_BASE',
  'HEMEROTECA_FEED__KEY',
  'HEMEROTECA_AUTH_URL_BASE',
  'HEMEROTECA_AUTH__KEY',
] as const

/**
 * One opened edition of the archive, by its date ("1950-03-01"). Nothing of it is kept on the device: it lives until it
 * is closed, and so do the addresses of its pages.
 */
export function openHemerotecaEdition(dateIso: string) {
  let isOpen = true
  let pages: HemerotecaPage[] = []

  /** The page with the address of its scan, which the archive signs for a short time. */
  async function signPage(page: PageData): Promise<PageData> {
    const source = pages[page.id - 1]
    if (!source) throw new Error('No hay una sesión activa de hemeroteca para reintentar la página')
    const url = await signHemerotecaImage(source.imagePath)
    assertHemerotecaFullQualityPage(source, url)
    return { ...page, url }
  }

  /** The pages, of which only the first has its scan. Null when the reader has left meanwhile. */
  async function load(): Promise<PageData[] | null> {
    const missing = SETTINGS.filter((key) => !setting(key))
    if (missing.length) throw new Error(`Configuración incompleta de Hemeroteca: ${missing.join(', ')}`)

    pages = await fetchHemerotecaPages(dateIso)
    if (!isOpen || !pages.length) return isOpen ? [] : null
    const signed = await signHemerotecaThumbnails(pages.map(({ imageMiniPath }) => imageMiniPath))
    const thumbnails = await Promise.all(signed.map(downloadHemerotecaThumbnail))
    if (!isOpen) return null

    const [first, ...others] = pages.map((page, i): PageData => {
      const referencia = `${page.section} ${page.name}`.trim() || page.title
      return { id: i + 1, url: '', urlt: thumbnails[i]!, doble: '0', spreadBehavior: 'single', referencia }
    })
    const opening = await signPage(first!)
    return isOpen ? [opening, ...others] : null
  }

  return {
    load,
    signPage,
    close() {
      isOpen = false
    },
  }
}
