import { useDeferredValue, type ReactNode } from 'react'
import { useWindowDimensions, View } from 'react-native'
import { selectFontSizeMultiplier, useFontSizeStore } from '@/application/nota/useFontSizeStore'
import { ContextBottomSlot } from '@/presentation/layout/ContextBottomSlot'
import { SPACING } from '@/presentation/theme/layoutTokens'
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
export function ArticuloPage({ nota, onShare, contentType, header, children }: ArticuloPageProps) {
  const { width } = useWindowDimensions()
  const multiplier = useFontSizeStore(selectFontSizeMultiplier)
  // The first screenful answers the tap; the rest follows at once, and gives way to the reader.
  const isWhole = useDeferredValue(true, false)

  const styles = createArticuloStyles(useLook(), width, multiplier)
  const spoken = featureFlags.ENABLE_ACCESSIBILITY_FEATURES

  return (
    <View style={styles.container} {...(spoken && { 'aria-label': `Artículo: ${nota.titulo}`, role: 'article' })}>
      <ArticuloScroll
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
            <ContextBottomSlot style={{ marginBottom: SPACING.smMd }} />
          </>
        )}
      </ArticuloScroll>
    </View>
  )
}
