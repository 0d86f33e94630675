import { useNavigation } from '@react-navigation/native'
import { Text, useWindowDimensions, View } from 'react-native'
import { useActiveSectionActions } from '@/application/layout/ActiveSectionProvider'
import { selectFontSizeMultiplier, useFontSizeStore } from '@/application/nota/useFontSizeStore'
import type { NotaDetail } from '@/domain/entities/notaDetail'
import MetadataInfo from '@/presentation/atoms/MetadataInfo'
import { PressableLink } from '@/presentation/atoms/PressableLink'
import { heading } from '@/presentation/components/heading'
import { getPathFromState } from '@/presentation/navigation/addresses'
import { handleNavigate } from '@/presentation/navigation/HandleNavigate'
import { useLook } from '@/presentation/theme/look'
import { featureFlags } from '@/shared/config/featureFlags'
import { getNavigationSectionName } from './navigationSections'
import { createArticuloStyles } from './notaScreenStyles'
import { RenderAutores } from './RenderAutores'
import { RenderImagenPrincipal } from './RenderImagenPrincipal'

const addressOfSection = (section: string) => getPathFromState({ routes: [{ name: 'Seccion', params: { section } }] })

/** What stands above an article's text: section, headline, summary, small print, picture and authors. */
export function NotaHeader({ nota }: { nota: NotaDetail }) {
  const { section, titulo, subtitulo, autoresList, fechaRaw, contentRestriction } = nota
  const navigation = useNavigation()
  const { setActiveSection } = useActiveSectionActions()
  const { width } = useWindowDimensions()
  const fontSizeMultiplier = useFontSizeStore(selectFontSizeMultiplier)
  const look = useLook()
  const styles = createArticuloStyles(look, width, fontSizeMultiplier)
  const spoken = featureFlags.ENABLE_ACCESSIBILITY_FEATURES
  const place = getNavigationSectionName(section)

  return (
    <>
      <View style={styles.infoContainer} {...(spoken && { 'aria-label': 'Información del artículo', role: 'group' })}>
        {section !== '' && (
          <PressableLink
            href={addressOfSection(place)}
            onPress={() => handleNavigate(place, navigation, undefined, setActiveSection)}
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
