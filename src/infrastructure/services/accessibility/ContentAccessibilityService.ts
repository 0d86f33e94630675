import { isFeatureEnabled } from '@/shared/config/featureFlags'
import { navigationA11yService } from './NavigationAccessibilityService'

const DEFAULT_LABELS = {
  article: 'Artículo',
  opinion: 'Artículo de opinión',
  premium: 'Contenido premium',
  video: 'Video',
  podcast: 'Podcast',
  read: 'Leer',
  play: 'Reproducir',
  share: 'Compartir',
  save: 'Guardar',
  bookmark: 'Guardar en favoritos',
  publishedAt: 'Publicado',
  timeAgo: 'hace',
  duration: 'Duración',
  headline: 'Título',
  subtitle: 'Subtítulo',
  author: 'Por',
  section: 'Sección',
  metadata: 'Información adicional',
  loading: 'Cargando contenido',
  error: 'Error al cargar',
  offline: 'Contenido no disponible sin conexión',
}

export type LabelKey = keyof typeof DEFAULT_LABELS
export type CustomLabels = Partial<Record<LabelKey, string>>
export type ContentType = 'article' | 'video' | 'podcast'
export type LoadingState = 'loading' | 'loaded' | 'error'
export type ContentUpdate = 'new-content' | 'content-updated' | 'content-removed'

export interface SpokenArticle {
  title: string
  subtitle?: string
  author?: string
  section?: string
  publishDate?: string
  contentType?: ContentType
  isPremium?: boolean
  isOpinion?: boolean
}

const IMAGE_OF = { article: 'Imagen del artículo', video: 'Miniatura del video', podcast: 'Imagen del podcast' }

const isOn = () => isFeatureEnabled('ENABLE_A11Y_ACTIONS')

/** Words what screen readers say about articles, pictures and actions. */
export class ContentAccessibilityService {
  private customLabels: CustomLabels = {}

  setCustomLabels(labels: CustomLabels) {
    this.customLabels = { ...this.customLabels, ...labels }
  }

  getLabel = (key: LabelKey) => this.customLabels[key] || DEFAULT_LABELS[key]

  getContentTypeLabel(contentType: ContentType, isPremium = false, isOpinion = false) {
    if (!isOn()) return ''
    const kind = this.getLabel(isOpinion ? 'opinion' : contentType)
    return isPremium ? `${this.getLabel('premium')}, ${kind}` : kind
  }

  generateArticleLabel(article: SpokenArticle) {
    const { title, subtitle, author, section, publishDate, contentType = 'article', isPremium, isOpinion } = article
    if (!isOn()) return title
    const parts = [
      this.getContentTypeLabel(contentType, isPremium, isOpinion),
      `${this.getLabel('headline')}: ${title}`,
      subtitle && `${this.getLabel('subtitle')}: ${subtitle}`,
      author && `${this.getLabel('author')} ${author}`,
      section && `${this.getLabel('section')} ${section}`,
      publishDate && `${this.getLabel('publishedAt')} ${publishDate}`,
    ]
    return parts.filter(Boolean).join(', ')
  }

  generateImageDescription(text: string, contentType: ContentType = 'article') {
    return isOn() ? `${IMAGE_OF[contentType]}: ${text}` : ''
  }

  generateActionLabel(action: LabelKey, target: string) {
    return isOn() ? `${this.getLabel(action)} ${target}` : this.getLabel(action)
  }

  generateActionHint(action: LabelKey, contentType: ContentType = 'article') {
    if (!isOn()) return ''
    const purposes: CustomLabels = {
      read: contentType === 'video' ? 'reproducir el video' : 'leer el artículo completo',
      play: 'reproducir',
      share: 'compartir este contenido',
      save: 'guardar en favoritos',
      bookmark: 'guardar en favoritos',
    }
    return `Doble toque para ${purposes[action] ?? this.getLabel(action).toLowerCase()}`
  }

  generateListItemLabel(title: string, position: number, total: number, contentType: ContentType = 'article') {
    return isOn() ? `${this.getContentTypeLabel(contentType)} ${position} de ${total}: ${title}` : title
  }

  announceLoadingState(state: LoadingState, detail?: string) {
    const text = state === 'loaded' ? 'Contenido cargado' : this.getLabel(state)
    const message = detail ? `${text} ${detail}` : text
    navigationA11yService.announceNavigationChange({ message, delay: state === 'error' ? 0 : 100 })
  }

  announceContentUpdate(update: ContentUpdate, count = 0) {
    const news = count === 1 ? '1 nuevo artículo disponible' : `${count} nuevos artículos disponibles`
    const messages = {
      'new-content': count ? news : 'Nuevo contenido disponible',
      'content-updated': 'Contenido actualizado',
      'content-removed': 'Contenido no disponible',
    }
    navigationA11yService.announceNavigationChange({ message: messages[update], delay: 500 })
  }

  isScreenReaderEnabled = () => navigationA11yService.isScreenReaderEnabled()
  shouldAnnounceChanges = () => isOn() && this.isScreenReaderEnabled()
}

export const contentA11yService = new ContentAccessibilityService()
