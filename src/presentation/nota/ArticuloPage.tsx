import { useDeferredValue, type ReactNode } from 'react'
import { useWindowDimensions, View } from 'react-native'
import { useAdSlotContext } from '@/application/ads/AdSlotProvider'
import { selectFontSizeMultiplier, useFontSizeStore } from '@/application/nota/useFontSizeStore'
import { ContextBottomSlot } from '@/presentation/layout/ContextBottomSlot'
import { SCREEN_SPACING, SPACING } from '@/presentation/theme/layoutTokens'
import { useLook } from '@/presentation/theme/look'
import { featureFlags } from '@/shared/config/featureFlags'
import { ActionButtons } from './ActionButtons'
import type { ArticuloProps } from './ArticuloScreen'
import { ArticuloScroll } from './ArticuloScroll'
import { RenderBloques } from './bloques/RenderBloques'
import { createArticuloStyles } from './notaScreenStyles'

interface ArticuloPageProps extends ArticuloProps {
  contentType: 'article' | 'opinion'
  /** What the text begins under. */
  header: ReactNode
  /** What else there is to read. */
  children?: ReactNode
}

/** As many blocks as may show under the header before the reader scrolls. */
const FIRST_BLOCKS = 2

/** An article from its header to the newspaper's networks. */
export function ArticuloPage({ nota, scrollProps, onShare, contentType, header, children }: ArticuloPageProps) {
  const { width } = useWindowDimensions()
  const { bannerHeight } = useAdSlotContext()
  const multiplier = useFontSizeStore(selectFontSizeMultiplier)
  // The first screenful answers the tap; the rest follows at once, and gives way to the reader.
  const isWhole = useDeferredValue(true, false)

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
        {header}
        <View style={styles.cuerpo}>
          <RenderBloques
            contenido={isWhole ? nota.contenido : nota.contenido.slice(0, FIRST_BLOCKS)}
            articleTitle={nota.titulo}
            contentType={contentType}
            fontSizeMultiplier={multiplier}
          />
        </View>
        {isWhole && (
          <>
            <ActionButtons contentRestriction={nota.contentRestriction} onShare={onShare} />
            {children}
            <ContextBottomSlot style={{ marginBottom: roomBelow }} />
          </>
        )}
      </ArticuloScroll>
    </View>
  )
}
