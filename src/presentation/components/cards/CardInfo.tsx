import { LinearGradient } from 'expo-linear-gradient'
import { Text, useWindowDimensions, View, type StyleProp, type ViewStyle } from 'react-native'
import { selectFontSizeMultiplier, useFontSizeStore } from '@/application/nota/useFontSizeStore'
import MetadataInfo from '@/presentation/atoms/MetadataInfo'
import { colors } from '@/presentation/theme/colors'
import { USER_FONT_SIZE_MULTIPLIERS } from '@/presentation/theme/layoutTokens'
import { lookOfNota } from '@/presentation/theme/look'
import { heading } from '../heading'
import { createCardInfoStyles, gradientConfig, headlineLines } from './cardInfoStyles'

export interface CardInfoProps {
  title?: string
  subtitle?: string
  displayDate?: string
  credits?: string[]
  section?: string
  relojColorOverride?: string
  /** The panel's share of the window's height, in "overlay" mode. */
  coverageRatio?: number
  contentRestriction?: 'libre' | 'restringido'
  /** Cuts section and author to one line each, so that neither pushes the other out. */
  guaranteeMetadata?: boolean
  /** Below the picture, or on a panel that covers its lower part. */
  mode?: 'inline' | 'overlay'
  style?: StyleProp<ViewStyle>
}

/** Headline, metadata and summary of a large card. */
export function CardInfo({
  title,
  subtitle,
  displayDate,
  credits,
  section,
  relojColorOverride,
  coverageRatio = 0.73,
  contentRestriction,
  guaranteeMetadata = false,
  mode = 'overlay',
  style,
}: CardInfoProps) {
  const { width, height, fontScale } = useWindowDimensions()
  const multiplier = useFontSizeStore(selectFontSizeMultiplier)
  const styles = createCardInfoStyles(width, height, multiplier)
  const look = lookOfNota(contentRestriction)
  const ownClock = relojColorOverride === colors.white ? undefined : relojColorOverride

  const titleGroup = (
    <>
      <Text
        {...heading(2)}
        numberOfLines={headlineLines(multiplier * fontScale)}
        // Its room is limited: the phone's own text size adds no more than the reader could choose here.
        maxFontSizeMultiplier={USER_FONT_SIZE_MULTIPLIERS.large / multiplier}
        style={styles.title}
      >
        {title}
      </Text>
      <MetadataInfo
        section={section}
        credits={credits}
        displayDate={displayDate}
        styleText={{ color: look.isDark ? look.accent : colors.white }}
        relojColorOverride={ownClock || (look.isDark ? undefined : colors.white)}
        contentRestriction={contentRestriction}
        containerLines={2}
        style={styles.metadata}
        truncateText={guaranteeMetadata}
      />
    </>
  )
  const summary = !!subtitle && (
    <Text numberOfLines={3} style={styles.subtitle}>
      {subtitle}
    </Text>
  )

  if (mode === 'inline') {
    return (
      <View style={[styles.inline, style]}>
        {titleGroup}
        {summary}
      </View>
    )
  }
  return (
    <LinearGradient
      colors={look.isDark ? [colors.transparent, look.panel, look.panel] : gradientConfig.colors}
      locations={gradientConfig.locations}
      style={[styles.overlay, { height: height * coverageRatio }, style]}
    >
      <View style={[styles.content, { paddingTop: height * (coverageRatio <= 0.4 ? 0.05 : 0.14) }]}>
        <View style={styles.titleGroup}>{titleGroup}</View>
        {summary && <View style={styles.subtitleGroup}>{summary}</View>}
      </View>
    </LinearGradient>
  )
}

export default CardInfo
