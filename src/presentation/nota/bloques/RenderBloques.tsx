import { ActivityIndicator, Text, useWindowDimensions, View, type ViewProps } from 'react-native'
import { useFetchRelatedNotas } from '@/application/nota/useFetchRelatedNotas'
import type { Bloque } from '@/domain/entities/notaDetail'
import { BlockBoundary } from '@/presentation/components/BlockBoundary'
import { colors } from '@/presentation/theme/colors'
import { LookProvider, useLook } from '@/presentation/theme/look'
import { featureFlags } from '@/shared/config/featureFlags'
import { Part } from '../ArticuloScroll'
import { HtmlFormat } from '../html/HtmlFormat'
import { createHtmlStyles } from '../html/htmlStyles'
import { CardLeerTambien } from './CardLeerTambien'
import { RelatedCard } from './RelatedCard'
import { createBloqueStyles } from './renderBloquesStyles'
import { RenderBodyImagen } from './RenderBodyImagen'
import { RenderLiveBlog } from './RenderLiveBlog'

interface BodyProps {
  articleTitle?: string
  contentType?: 'article' | 'opinion'
  fontSizeMultiplier?: number
}

interface RenderBloquesProps extends BodyProps {
  contenido: Bloque[]
  /** Another look than that of the place. */
  variant?: string
}

/** An article's body. */
export function RenderBloques({ contenido, variant, ...body }: RenderBloquesProps) {
  const look = useLook(variant)
  const related = useFetchRelatedNotas(
    contenido.flatMap((bloque) => (bloque.tipo === 'referencia' ? bloque.contenido : [])),
  )
  const keys = keysOf(contenido)
  return (
    <LookProvider look={look.name}>
      {contenido.map((bloque, i) => (
        <BlockBoundary key={keys[i]} name={bloque.tipo}>
          <Part html={'contenido' in bloque ? bloque.contenido : ''}>
            <RenderBloque {...body} bloque={bloque} place={`${i + 1} de ${contenido.length}`} related={related} />
          </Part>
        </BlockBoundary>
      ))}
    </LookProvider>
  )
}

/**
 * What a block holds, and how often that was there before. New entries of a live article come on top, and the players
 * below must stay the same ones.
 */
function keysOf(contenido: Bloque[]) {
  const counts = new Map<string, number>()
  return contenido.map((bloque) => {
    const held = JSON.stringify(bloque)
    const count = counts.get(held) ?? 0
    counts.set(held, count + 1)
    return `${count} ${held}`
  })
}

interface RenderBloqueProps extends BodyProps {
  bloque: Bloque
  /** "2 de 14" */
  place: string
  related: ReturnType<typeof useFetchRelatedNotas>
}

function RenderBloque({ bloque, place, related, ...body }: RenderBloqueProps) {
  const { fontSizeMultiplier = 1 } = body
  const { width } = useWindowDimensions()
  const look = useLook()
  const styles = createBloqueStyles(look, width, fontSizeMultiplier)

  switch (bloque.tipo) {
    case 'texto':
    case 'html':
      if (!bloque.contenido.trim()) return null
      return (
        <Box label={`Párrafo ${place}`} accessibilityRole="text" style={styles.parrafo}>
          <HtmlFormat {...body} html={bloque.contenido} contentWidth={width} />
        </Box>
      )
    case 'header':
      return (
        <View style={styles.encabezado}>
          <HtmlFormat
            {...body}
            // Its words are what a screen reader says when it jumps from heading to heading.
            html={`<h2>${bloque.contenido}</h2>`}
            contentWidth={width}
            customStyles={{ body: styles.subtitulo, h2: {} }}
          />
        </View>
      )
    case 'imagen':
      return <RenderBodyImagen imageUrl={bloque.url} caption={bloque.caption} styles={styles} />
    case 'leetambien':
      return (
        <Box label={`Contenido recomendado ${place}`}>
          <CardLeerTambien html={bloque.contenido} />
        </Box>
      )
    case 'oembed':
      return (
        <Box label={`Contenido multimedia ${place}`} style={styles.aparte}>
          <HtmlFormat {...body} html={bloque.contenido} contentWidth={width} />
        </Box>
      )
    case 'lista': {
      const { marginLeft, marginBottom, ...marker } = styles.itemLista
      // The marker stands on the first line of its entry.
      const { lineHeight } = createHtmlStyles(look, fontSizeMultiplier).body!
      const items = bloque.items.filter((item) => item.trim())
      const total = items.length
      return (
        <Box label={`Lista ${place}, ${total} elementos`} accessibilityRole="list" style={styles.lista}>
          {items.map((item, i) => (
            <Box key={i} label={`Elemento ${i + 1} de ${total}`} style={[styles.fila, { marginLeft, marginBottom }]}>
              <Text style={[marker, { lineHeight }]}>{'•\u00a0\u00a0'}</Text>
              <View style={styles.resto}>
                <HtmlFormat {...body} html={item} contentWidth={width - 80} flush />
              </View>
            </Box>
          ))}
        </Box>
      )
    }
    case 'referencia': {
      const note = related.data.find(({ id }) => id === bloque.contenido)
      return (
        <Box label={`Artículo relacionado ${place}`} style={styles.aparte}>
          {related.loading && <ActivityIndicator size="small" color={colors.gris55} />}
          {related.error && <Text style={styles.error}>Error al cargar relacionadas.</Text>}
          {!related.loading && note && <RelatedCard note={note} fontSizeMultiplier={fontSizeMultiplier} />}
        </Box>
      )
    }
    case 'tiempo':
      return <RenderLiveBlog bloque={bloque} fontSizeMultiplier={fontSizeMultiplier} />
    default:
      return null
  }
}

interface BoxProps extends ViewProps {
  label: string
}

/** Tells a screen reader's user where in the article they are. */
const Box = ({ label, ...props }: BoxProps) => (
  <View
    {...props}
    {...(featureFlags.ENABLE_ACCESSIBILITY_FEATURES && {
      accessible: true,
      accessibilityLabel: label,
    })}
  />
)
