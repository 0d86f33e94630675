import type { ImageProps } from 'expo-image'
import { LinearGradient } from 'expo-linear-gradient'
import { useWindowDimensions, View } from 'react-native'
import OptimizedImage from '@/presentation/atoms/OptimizedImage'
import { PressableLink } from '@/presentation/atoms/PressableLink'
import { colors, overlay } from '@/presentation/theme/colors'
import { PortadaVideoPlayer } from '@/presentation/video/PortadaVideoPlayer'
import { featureFlags } from '@/shared/config/featureFlags'
import { isKestramo } from '@/shared/utils/isKestramo'
import { CardInfo, type CardInfoProps } from './CardInfo'
import { createCardLargeStyles } from './cardLargeStyles'
import { PLACEHOLDER_IMAGE } from './placeholderImage'
import { spokenActions } from './spokenActions'

export interface CardLargeProps extends Pick<
  CardInfoProps,
  'title' | 'subtitle' | 'displayDate' | 'credits' | 'section' | 'relojColorOverride' | 'contentRestriction'
> {
  imageSource?: ImageProps['source']
  portadaVideoUrl?: string
  shouldPlayVideo?: boolean
  /** Where the card leads, as the page's address in a browser. */
  href: string
  onPress: () => void
  accessibilityLabel?: string
  accessibilityHint?: string
}

/** The picture ends in the colour of the card below it. */
const FADES = {
  default: [overlay.main[0], colors.azulTrevandal],
  kestramo: [colors.transparent, colors.black],
} as const

/** One slide of a page's opening: the picture, and below it the text on the newspaper's blue or the premium black. */
export function CardLarge({
  imageSource,
  portadaVideoUrl,
  shouldPlayVideo = true,
  href,
  onPress,
  accessibilityLabel,
  accessibilityHint = 'Doble toque para leer el artículo completo',
  ...info
}: CardLargeProps) {
  const { width, height } = useWindowDimensions()
  const styles = createCardLargeStyles(width, height)
  const address = addressOf(imageSource)
  const fade = isKestramo(info.contentRestriction) ? FADES.kestramo : FADES.default
  const pictureLabel = featureFlags.ENABLE_A11Y_ACTIONS ? `Imagen del artículo: ${info.title ?? ''}` : undefined

  return (
    <PressableLink
      href={href}
      onPress={onPress}
      style={[styles.card, { backgroundColor: fade[1] }]}
      {...(featureFlags.ENABLE_A11Y_ACTIONS && {
        accessibilityLabel: accessibilityLabel ?? describe(info),
        accessibilityHint,
        ...spokenActions(onPress, [{ name: 'longpress', label: 'Opciones del artículo' }]),
      })}
    >
      <View style={styles.picture}>
        {portadaVideoUrl ? (
          <PortadaVideoPlayer
            url={portadaVideoUrl}
            shouldPlay={shouldPlayVideo}
            thumbnailUrl={address}
            accessibilityLabel={pictureLabel}
            style={styles.fill}
          />
        ) : (
          <OptimizedImage
            source={address === '' ? PLACEHOLDER_IMAGE : imageSource}
            placeholder={PLACEHOLDER_IMAGE}
            placeholderContentFit="cover"
            recyclingKey={address || info.title}
            priority={shouldPlayVideo ? 'high' : 'normal'}
            accessibilityLabel={pictureLabel}
            style={styles.fill}
          />
        )}
        <LinearGradient colors={fade} style={styles.fade} />
      </View>
      <CardInfo {...info} mode="inline" />
    </PressableLink>
  )
}

export default CardLarge

function addressOf(source: CardLargeProps['imageSource']) {
  if (typeof source !== 'object' || !source || !('uri' in source)) return undefined
  return source.uri
}

function describe({ title, subtitle, credits, section, displayDate }: CardInfoProps) {
  const parts = [
    'Artículo destacado',
    `Título: ${title ?? ''}`,
    subtitle && `Subtítulo: ${subtitle}`,
    credits?.length && `Por ${credits.join(', ')}`,
    section && `Sección ${section}`,
    displayDate && `Publicado ${displayDate}`,
  ]
  return parts.filter(Boolean).join(', ')
}
