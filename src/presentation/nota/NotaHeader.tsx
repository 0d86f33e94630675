import { Text, View } from 'react-native'
import type { NotaDetail } from '@/domain/entities/notaDetail'
import MetadataInfo from '@/presentation/atoms/MetadataInfo'
import { PressableLink } from '@/presentation/atoms/PressableLink'
import { heading } from '@/presentation/components/heading'
import { getPathFromState } from '@/presentation/navigation/addresses'
import { useLook } from '@/presentation/theme/look'
import { featureFlags } from '@/shared/config/featureFlags'
import { getNavigationSectionName } from './navigationSections'
import { createArticuloStyles } from './notaScreenStyles'
import { RenderAutores } from './RenderAutores'
import { RenderImagenPrincipal } from './RenderImagenPrincipal'

interface NotaHeaderProps {
  nota: NotaDetail
  fontSizeMultiplier: number
  /** The window's. */
  width: number
  onSectionPress: () => void
}

const addressOfSection = (section: string) =>
  getPathFromState({ routes: [{ name: 'Seccion', params: { section: getNavigationSectionName(section) } }] })

/** What stands above an article's text: section, headline, summary, small print, picture and authors. */
export function NotaHeader({ nota, fontSizeMultiplier, width, onSectionPress }: NotaHeaderProps) {
  const { section, titulo, subtitulo, autoresList, fechaRaw, contentRestriction } = nota
  const look = useLook()
  const styles = createArticuloStyles(look, width, fontSizeMultiplier)
  const spoken = featureFlags.ENABLE_ACCESSIBILITY_FEATURES

  return (
    <>
      <View style={styles.infoContainer} {...(spoken && { 'aria-label': 'Información del artículo', role: 'group' })}>
        {section !== '' && (
          <PressableLink
            href={addressOfSection(section)}
            onPress={onSectionPress}
            style={({ pressed }) => [styles.sectionLink, pressed && { opacity: 0.7 }]}
            {...(spoken && {
              'aria-label': `Ir a la sección ${section}`,
              accessibilityHint: 'Toca para ver más artículos de esta sección',
            })}
          >
            <Text style={styles.sectionText}>{section}</Text>
          </PressableLink>
        )}
        <Text {...heading(1)} style={styles.title} {...(spoken && { 'aria-label': `Título del artículo: ${titulo}` })}>
          {titulo}
        </Text>
        {subtitulo !== '' && (
          <Text style={styles.subtitle} {...(spoken && { 'aria-label': `Subtítulo: ${subtitulo}` })}>
            {subtitulo}
          </Text>
        )}
        <MetadataInfo
          hide
          credits={autoresList.slice(0, 1).map(({ nombre }) => nombre)}
          displayDate={fechaRaw}
          style={styles.metadataRow}
          styleText={styles.metadata}
          relojColorOverride={look.accent}
          contentRestriction={contentRestriction}
          fontSizeMultiplier={fontSizeMultiplier}
        />
      </View>
      {section !== 'Carton' && (
        <RenderImagenPrincipal
          imagenPrincipal={nota.imagenPrincipal}
          portadaVideoUrl={nota.portadaVideoUrl}
          pieDeFoto={nota.pieDeFoto}
          captionStyle={styles.imageCaption}
        />
      )}
      <RenderAutores autores={autoresList} fontSizeMultiplier={fontSizeMultiplier} />
    </>
  )
}
