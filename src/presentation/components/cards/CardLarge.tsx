import type { ImageProps } from 'expo-image'
import { LinearGradient } from 'expo-linear-gradient'
import { useWindowDimensions, View } from 'react-native'
import { PressableLink } from '@/presentation/atoms/PressableLink'
import { lookOfNota } from '@/presentation/theme/look'
import { featureFlags } from '@/shared/config/featureFlags'
import { Cover } from '../Cover'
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
  const { fade } = lookOfNota(info.contentRestriction)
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
        <Cover
          videoUrl={portadaVideoUrl}
          shouldPlay={shouldPlayVideo}
          source={hasPicture(imageSource) ? imageSource : PLACEHOLDER_IMAGE}
          placeholder={PLACEHOLDER_IMAGE}
          placeholderContentFit="cover"
          priority={shouldPlayVideo ? 'high' : 'normal'}
          accessibilityLabel={pictureLabel}
          style={styles.fill}
        />
        <LinearGradient colors={fade} style={styles.fade} />
      </View>
      <CardInfo {...info} mode="inline" />
    </PressableLink>
  )
}

export default CardLarge

/** Notes without a picture bring an empty address. */
const hasPicture = (source: CardLargeProps['imageSource']) =>
  Boolean(source) && !(typeof source === 'object' && source && 'uri' in source && !source.uri)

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
