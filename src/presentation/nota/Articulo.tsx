import { useDeferredValue, useEffect, useEffectEvent } from 'react'
import { useWindowDimensions, View, type ScrollViewProps } from 'react-native'
import { useAdSlotContext } from '@/application/ads/AdSlotProvider'
import { useArticleTracking } from '@/application/analytics/useArticleTracking'
import { useGA4Events } from '@/application/analytics/useGA4Events'
import { useNavigationTracking } from '@/application/analytics/useNavigationTracking'
import { useNavigationAccessibility } from '@/application/nota/useNavigationAccessibility'
import { selectFontSizeMultiplier, useFontSizeStore } from '@/application/nota/useFontSizeStore'
import type { NotaDetail } from '@/domain/entities/notaDetail'
import { InterstitialManager } from '@/infrastructure/services/ads/InterstitialManager'
import { ContextBottomSlot } from '@/presentation/layout/ContextBottomSlot'
import { SCREEN_SPACING, SPACING } from '@/presentation/theme/layoutTokens'
import { useLook } from '@/presentation/theme/look'
import { featureFlags } from '@/shared/config/featureFlags'
import { scheduleIdleTask } from '@/shared/utils/scheduleIdleTask'
import { ActionButtons } from './ActionButtons'
import { ArticuloScroll } from './ArticuloScroll'
import { RenderBloques } from './bloques/RenderBloques'
import { MasDeSeccion } from './MasDeSeccion'
import { NotaHeader } from './NotaHeader'
import { createArticuloStyles } from './notaScreenStyles'

interface ArticuloProps {
  nota: NotaDetail
  scrollProps: ScrollViewProps
  onSectionPress: () => void
  onShare: () => Promise<unknown>
}

/** As many blocks as may show under the header before the reader scrolls. */
const FIRST_BLOCKS = 2

/** An article from its section's name to the newspaper's networks. */
export function Articulo({ nota, scrollProps, onSectionPress, onShare }: ArticuloProps) {
  const { width } = useWindowDimensions()
  const { bannerHeight } = useAdSlotContext()
  const multiplier = useFontSizeStore(selectFontSizeMultiplier)
  // The first screenful answers the tap; the rest follows at once, and gives way to the reader.
  const isWhole = useDeferredValue(true, false)
  useVisit(nota)

  const styles = createArticuloStyles(useLook(), width, multiplier)
  // The sticky banner covers the end of the article.
  const roomBelow = bannerHeight ? bannerHeight + SCREEN_SPACING.screenBottom + SPACING.lg : SPACING.smMd
  const spoken = featureFlags.ENABLE_ACCESSIBILITY_FEATURES

  return (
    <View style={styles.container} {...(spoken && { 'aria-label': `Artículo: ${nota.titulo}`, role: 'article' })}>
      <ArticuloScroll
        {...scrollProps}
        {...(spoken && {
          accessibilityLabel: 'Contenido del artículo',
          accessibilityHint: 'Desliza para leer el artículo completo',
        })}
      >
        <NotaHeader nota={nota} fontSizeMultiplier={multiplier} width={width} onSectionPress={onSectionPress} />
        <View style={styles.cuerpo}>
          <RenderBloques
            contenido={isWhole ? nota.contenido : nota.contenido.slice(0, FIRST_BLOCKS)}
            articleTitle={nota.titulo}
            contentType={nota.opinionColumna ? 'opinion' : 'article'}
            fontSizeMultiplier={multiplier}
          />
        </View>
        {isWhole && (
          <>
            <ActionButtons contentRestriction={nota.contentRestriction} onShare={onShare} />
            <MasDeSeccion nota={nota} fontSizeMultiplier={multiplier} style={styles.recirculacionWrapper} />
            <ContextBottomSlot style={{ marginBottom: roomBelow }} />
          </>
        )}
      </ArticuloScroll>
    </View>
  )
}

/** Tells analytics, the pacing of full-screen ads and screen readers that the reader is here. */
function useVisit({ id, titulo, section, opinionColumna }: NotaDetail) {
  const { logSelectContent } = useGA4Events()
  useNavigationTracking({ screenName: 'NotaScreenA', enableCoordinateTracking: true })
  useArticleTracking({
    articleId: id,
    articleType: 'nota',
    sectionId: section,
    sectionName: section,
    autoStart: section !== '',
  })
  const [, { announceScreenChange }] = useNavigationAccessibility({ listenerId: `nota-screen-${id}` })

  const arrive = useEffectEvent(() => {
    if (section) logSelectContent({ content_type: opinionColumna ? 'opinion' : 'nota', content_id: id, section })
    announceScreenChange(`Artículo cargado: ${titulo}`, 'Artículo')
  })
  useEffect(() => {
    arrive()
    const pacing = InterstitialManager.getInstance()
    const task = scheduleIdleTask(() => pacing.registerArticleOpen(id))
    return () => {
      task.cancel()
      pacing.registerArticleClose(id)
    }
  }, [id])
}
