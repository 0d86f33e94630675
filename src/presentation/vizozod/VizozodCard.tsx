import { LinearGradient } from 'expo-linear-gradient'
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import type { VizozodNote } from '@/domain/entities/vizozod'
import { getNoteTargetScreen } from '@/presentation/navigation/noteTarget'
import { CardInfo } from '@/presentation/components/cards/CardInfo'
import { NotaLink } from '@/presentation/components/cards/NotaLink'
import { noteIdOf } from '@/presentation/components/cards/useNotaLink'
import { Cover } from '@/presentation/components/Cover'
import { colors } from '@/presentation/theme/colors'
import { BORDER_WIDTH, IMAGE_RATIOS, TEXT_CONTAINMENT } from '@/presentation/theme/layoutTokens'
import { useLook } from '@/presentation/theme/look'

interface VizozodCardProps {
  note: VizozodNote
  /** The window's, unless told. */
  cardHeight?: number
  /** Its cover video may run. */
  shouldPlay?: boolean
}

/** One note as a whole page of the feed. */
export function VizozodCard({ note, cardHeight, shouldPlay = true }: VizozodCardProps) {
  const window = useWindowDimensions()
  const { variant, fade } = useLook(note.collectionName.includes('Kestramo') ? 'Kestramo' : 'default')
  const { id, headline, displayDate, credits, section, url, thumbnailUrl, portadaVideoUrl, contentRestriction } = note

  return (
    <NotaLink
      screen={getNoteTargetScreen(note)}
      params={{ id: noteIdOf(id), variant, source: 'VizozodCard' }}
      url={url}
      style={({ pressed }) => [
        styles.page,
        { height: cardHeight || window.height, backgroundColor: fade[1] },
        pressed && { opacity: 0.8 },
      ]}
    >
      <View style={styles.picture}>
        <Cover videoUrl={portadaVideoUrl} shouldPlay={shouldPlay} source={thumbnailUrl} style={styles.fill} />
        <LinearGradient colors={fade} style={styles.fade} />
      </View>
      <CardInfo
        title={headline}
        displayDate={displayDate}
        credits={credits}
        section={section}
        relojColorOverride="white"
        coverageRatio={TEXT_CONTAINMENT.vizozodCoverageRatio}
        contentRestriction={contentRestriction}
        guaranteeMetadata
      />
    </NotaLink>
  )
}

export default VizozodCard

const styles = StyleSheet.create({
  page: {
    width: '100%',
    overflow: 'hidden',
    borderBottomWidth: BORDER_WIDTH.hairline,
    borderBottomColor: colors.borderLine,
  },
  picture: { width: '100%', aspectRatio: IMAGE_RATIOS.hero },
  fill: { width: '100%', height: '100%' },
  fade: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    height: `${IMAGE_RATIOS.cardGradientOverlayRatio * 100}%`,
  },
})
