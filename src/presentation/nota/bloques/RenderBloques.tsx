import { Fragment, type ComponentProps, type ReactNode } from 'react'
import { ActivityIndicator, Text, useWindowDimensions, View, type ViewProps } from 'react-native'
import { useFetchRelatedNotas } from '@/application/nota/useFetchRelatedNotas'
import type { Bloque } from '@/domain/entities/notaDetail'
import { heading } from '@/presentation/components/heading'
import { colors } from '@/presentation/theme/colors'
import { featureFlags } from '@/shared/config/featureFlags'
import { HtmlFormat } from '../html/HtmlFormat'
import { createHtmlStyles, type NotaVariant } from '../html/htmlStyles'
import { CardLeerTambien } from './CardLeerTambien'
import { RelatedCard } from './RelatedCard'
import { createKestramoRenderBloquesStyles, createRenderBloquesStyles } from './renderBloquesStyles'
import { RenderBodyImagen } from './RenderBodyImagen'
import { RenderLiveBlog } from './RenderLiveBlog'

interface RenderBloquesProps {
  contenido: Bloque[]
  variant?: NotaVariant
  articleTitle?: string
  contentType?: 'article' | 'opinion'
  fontSizeMultiplier?: number
}

/** An article's body. */
export function RenderBloques({
  contenido,
  variant = 'default',
  articleTitle,
  contentType = 'article',
  fontSizeMultiplier = 1,
}: RenderBloquesProps) {
  const { width } = useWindowDimensions()
  const createStyles = variant === 'Kestramo' ? createKestramoRenderBloquesStyles : createRenderBloquesStyles
  const styles = createStyles(width, fontSizeMultiplier)
  const related = useFetchRelatedNotas(
    contenido.flatMap((bloque) => (bloque.tipo === 'referencia' ? bloque.contenido : [])),
  )

  const html = (props: Partial<ComponentProps<typeof HtmlFormat>>) => (
    <HtmlFormat contentWidth={width} {...{ variant, articleTitle, contentType, fontSizeMultiplier }} {...props} />
  )

  function draw(bloque: Bloque, place: string): ReactNode {
    switch (bloque.tipo) {
      case 'texto':
      case 'html':
        if (!bloque.contenido.trim()) return null
        return (
          <Box label={`Párrafo ${place}`} accessibilityRole="text" style={styles.parrafo}>
            {html({ html: bloque.contenido })}
          </Box>
        )
      case 'header':
        return (
          <Box label={`Subtítulo: ${place}`} {...heading(2)} style={styles.encabezado}>
            {html({ html: bloque.contenido, customStyles: { body: styles.subtitulo } })}
          </Box>
        )
      case 'imagen':
        return <RenderBodyImagen imageUrl={bloque.url} caption={bloque.caption} styles={styles} />
      case 'leetambien':
        return (
          <Box label={`Contenido recomendado ${place}`}>
            <CardLeerTambien html={bloque.contenido} variant={variant} />
          </Box>
        )
      case 'oembed':
        return (
          <Box label={`Contenido multimedia ${place}`} style={styles.aparte}>
            {html({ html: bloque.contenido })}
          </Box>
        )
      case 'lista': {
        const { marginLeft, marginBottom, ...marker } = styles.itemLista
        // The marker stands on the first line of its entry.
        const { lineHeight } = createHtmlStyles(variant, fontSizeMultiplier).body!
        const items = bloque.items.filter((item) => item.trim())
        const total = items.length
        return (
          <Box label={`Lista ${place}, ${total} elementos`} accessibilityRole="list" style={styles.lista}>
            {items.map((item, i) => (
              <Box key={i} label={`Elemento ${i + 1} de ${total}`} style={[styles.fila, { marginLeft, marginBottom }]}>
                <Text style={[marker, { lineHeight }]}>{'•\u00a0\u00a0'}</Text>
                <View style={styles.resto}>{html({ html: item, contentWidth: width - 80, flush: true })}</View>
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
            {related.error && <Text style={styles.error}>Error al cargar relacionadas: {related.error.message}</Text>}
            {!related.loading && note && (
              <RelatedCard note={note} variant={variant} fontSizeMultiplier={fontSizeMultiplier} />
            )}
          </Box>
        )
      }
      case 'tiempo':
        return <RenderLiveBlog bloque={bloque} fontSizeMultiplier={fontSizeMultiplier} />
      default:
        return null
    }
  }

  return contenido.map((bloque, i) => <Fragment key={i}>{draw(bloque, `${i + 1} de ${contenido.length}`)}</Fragment>)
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
