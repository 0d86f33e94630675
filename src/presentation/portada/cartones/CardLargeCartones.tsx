import { memo } from 'react'
import { Text, View } from 'react-native'
import OptimizedImage from '@/presentation/atoms/OptimizedImage'
import { PressableLink } from '@/presentation/atoms/PressableLink'
import { featureFlags } from '@/shared/config/featureFlags'
import { CardInfoCartones, type CardInfoCartonesProps } from './CardInfoCartones'
import styles from './cartonesStyles'
import { PLACEHOLDER_IMAGE } from '@/presentation/components/cards/placeholderImage'

export interface CardLargeCartonesProps extends CardInfoCartonesProps {
  imageSource?: { uri: string }
  /** Where the card leads, as the page's address in a browser. */
  href: string
  onPress: () => void
  cardWidth?: number
}

/** A cartoon in its frame, above its caption. */
export const CardLargeCartones = memo(function CardLargeCartones({
  imageSource,
  href,
  onPress,
  cardWidth,
  ...info
}: CardLargeCartonesProps) {
  const { title, credits, section, calculatedDimensions } = info
  if (!calculatedDimensions) {
    throw new Error('CardLargeCartones debe recibir calculatedDimensions del componente padre')
  }
  const spoken = featureFlags.ENABLE_ACCESSIBILITY_FEATURES
  const address = imageSource?.uri
  const label = [`Artículo: ${title}`, credits?.[0] && `por ${credits[0]}`, section && `sección ${section}`]

  return (
    <PressableLink
      href={href}
      onPress={onPress}
      style={styles.card}
      {...(spoken && { accessibilityLabel: label.filter(Boolean).join(', ') })}
    >
      <View style={[styles.frame, { width: cardWidth ?? calculatedDimensions.deviceWidth }]}>
        {address ? (
          <OptimizedImage
            source={imageSource}
            placeholder={PLACEHOLDER_IMAGE}
            placeholderContentFit="cover"
            recyclingKey={address}
            style={styles.picture}
            {...(spoken && { accessibilityLabel: `Imagen del artículo: ${title}` })}
          />
        ) : (
          <View style={styles.missing}>
            <Text style={styles.missingText}>Sin imagen</Text>
          </View>
        )}
      </View>
      <CardInfoCartones {...info} />
    </PressableLink>
  )
})

export default CardLargeCartones
