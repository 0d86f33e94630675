import { Text, View } from 'react-native'
import useEffectiveDeviceSize from '@/application/layout/useEffectiveDeviceSize'
import OptimizedImage from '@/presentation/atoms/OptimizedImage'
import { PressableLink } from '@/presentation/atoms/PressableLink'
import { PlusIcon } from '@/presentation/icons/PlusIcon'
import { scaleTextStyle } from '@/presentation/theme/textScale'
import { normalizeSection } from '@/shared/utils/normalizeSection'
import { heading } from '../components/heading'
import { createKestramoCardDynamicStyles, HEADLINE_LINES, kestramoStaticStyles } from './kestramoCardStyles'

export interface KestramoCardProps {
  section: string
  headline: string
  /** "" leaves the picture's place empty. */
  imageUrl: string
  /** Where the card leads, as the page's address in a browser. */
  href: string
  onPress: () => void
  fontSizeMultiplier?: number
}

/** A premium note on the front page. */
export function KestramoCard({
  section,
  headline,
  imageUrl,
  href,
  onPress,
  fontSizeMultiplier = 1,
}: KestramoCardProps) {
  const { width, height } = useEffectiveDeviceSize()
  const styles = createKestramoCardDynamicStyles(width, height)
  const title = scaleTextStyle(styles.headline, fontSizeMultiplier)
  return (
    <PressableLink href={href} onPress={onPress} style={({ pressed }) => [styles.card, pressed && { opacity: 0.7 }]}>
      <View style={kestramoStaticStyles.texts}>
        <View style={kestramoStaticStyles.sectionRow}>
          <PlusIcon />
          <Text style={scaleTextStyle(styles.section, fontSizeMultiplier)}>{normalizeSection(section)}</Text>
        </View>
        <Text
          {...heading(3)}
          numberOfLines={HEADLINE_LINES}
          style={[title, { minHeight: HEADLINE_LINES * (title.lineHeight as number) }]}
        >
          {headline}
        </Text>
      </View>
      {imageUrl ? (
        <OptimizedImage source={imageUrl} recyclingKey={imageUrl} contentFit="contain" style={styles.picture} />
      ) : (
        <View style={styles.picture} />
      )}
    </PressableLink>
  )
}

export default KestramoCard
