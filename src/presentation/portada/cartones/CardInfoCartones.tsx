import { memo } from 'react'
import { Text, useWindowDimensions, View } from 'react-native'
import type { useParentDimensionCalculator } from '@/application/layout/useDimensionsManager'
import { selectFontSizeMultiplier, useFontSizeStore } from '@/application/nota/useFontSizeStore'
import MetadataInfo from '@/presentation/atoms/MetadataInfo'
import { featureFlags } from '@/shared/config/featureFlags'
import { heading } from '@/presentation/components/heading'
import { createCardInfoCartonesStyles } from './cartonesStyles'

export interface CardInfoCartonesProps {
  title: string
  subtitle?: string
  displayDate?: string
  credits?: string[]
  section?: string
  calculatedDimensions: ReturnType<typeof useParentDimensionCalculator>
}

/** Who drew a cartoon and when, and its title. */
export const CardInfoCartones = memo(function CardInfoCartones({
  title,
  displayDate,
  credits,
  calculatedDimensions,
}: CardInfoCartonesProps) {
  if (!calculatedDimensions) {
    throw new Error('CardInfoCartones debe recibir calculatedDimensions del componente padre')
  }
  const { width, height } = useWindowDimensions()
  const multiplier = useFontSizeStore(selectFontSizeMultiplier)
  const styles = createCardInfoCartonesStyles(width, height, multiplier)
  return (
    <View style={styles.caption}>
      <MetadataInfo
        soloCartonesHome
        credits={credits}
        displayDate={displayDate}
        fontSizeMultiplier={multiplier}
        styleText={styles.metadataText}
        style={styles.metadata}
      />
      <Text
        numberOfLines={8}
        style={styles.title}
        {...(featureFlags.ENABLE_ACCESSIBILITY_FEATURES && { ...heading(3), 'aria-label': `Título: ${title}` })}
      >
        {title}
      </Text>
    </View>
  )
})

export default CardInfoCartones
