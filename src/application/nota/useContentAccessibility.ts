import { useState } from 'react'
import {
  contentA11yService as service,
  type ContentType,
  type ContentUpdate,
  type CustomLabels,
  type LabelKey,
  type LoadingState,
  type SpokenArticle,
} from '@/infrastructure/services/accessibility/ContentAccessibilityService'
import { isFeatureEnabled } from '@/shared/config/featureFlags'

interface ContentAccessibilityOptions {
  contentType?: ContentType
  isPremium?: boolean
  isOpinion?: boolean
  /** Hold for the whole app from then on. */
  customLabels?: CustomLabels
}

const announceLoadingState = (state: LoadingState, detail?: string) => service.announceLoadingState(state, detail)
const announceContentUpdate = (update: ContentUpdate, count?: number) => service.announceContentUpdate(update, count)
const staySilent = () => {}

/** What a component tells screen readers about its content. */
export function useContentAccessibility({
  contentType = 'article',
  isPremium = false,
  isOpinion = false,
  customLabels,
}: ContentAccessibilityOptions = {}) {
  // A reader who turns the screen reader on half-way hears only of what opens after that.
  const [{ isEnabled, shouldAnnounce }] = useState(() => ({
    isEnabled: isFeatureEnabled('ENABLE_A11Y_ACTIONS'),
    shouldAnnounce: service.shouldAnnounceChanges(),
  }))

  const [knownLabels, setKnownLabels] = useState<CustomLabels>()
  if (customLabels && customLabels !== knownLabels) {
    setKnownLabels(customLabels)
    service.setCustomLabels(customLabels)
  }

  return {
    isEnabled,
    shouldAnnounce,
    generateArticleLabel: (article: Omit<SpokenArticle, 'contentType' | 'isPremium' | 'isOpinion'>) =>
      service.generateArticleLabel({ ...article, contentType, isPremium, isOpinion }),
    generateImageDescription: (text: string) => service.generateImageDescription(text, contentType),
    generateActionLabel: (action: LabelKey, target: string) => service.generateActionLabel(action, target),
    generateActionHint: (action: LabelKey) => service.generateActionHint(action, contentType),
    generateListItemLabel: (title: string, position: number, total: number) =>
      service.generateListItemLabel(title, position, total, contentType),
    announceLoadingState: shouldAnnounce ? announceLoadingState : staySilent,
    announceContentUpdate: shouldAnnounce ? announceContentUpdate : staySilent,
  }
}
