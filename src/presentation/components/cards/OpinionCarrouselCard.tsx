/*
 * Lays out an opinion piece: the column's name and the author above, the title and the portrait
 * side by side below. It only draws; a press has to come from whatever holds it.
 */
import type { ImageProps } from 'expo-image'
import { useWindowDimensions, View, type StyleProp, type ViewStyle } from 'react-native'
import { Avatar } from '@/presentation/atoms/Avatar'
import { Label } from '@/presentation/atoms/Label'
import { Subtitle } from '@/presentation/atoms/Subtitle'
import { Title } from '@/presentation/atoms/Title'
import { createOpinionCarrouselCardStyles } from './opinionCarrouselCardStyles'

export interface OpinionCarrouselCardProps {
  author: string
  avatarSrc: ImageProps['source']
  title: string
  /**
   * Missing or empty draws no line at all. The !! below matters for the empty string, which would
   * otherwise become a bare string inside a View instead of false.
   */
  opinionColumna?: string
  /**
   * Up to 90 the portrait's box keeps its minimum of 90 by 90, so the default of 80 changes
   * nothing in the row; a larger avatar widens the box and narrows the title.
   */
  avatarSize?: number
  style?: StyleProp<ViewStyle>
}

/** An opinion piece with the face of who signs it. */
export function OpinionCarrouselCard({
  author,
  avatarSrc,
  title,
  opinionColumna,
  avatarSize = 80,
  style,
}: OpinionCarrouselCardProps) {
  const { width, height } = useWindowDimensions()
  const styles = createOpinionCarrouselCardStyles(width, height)
  return (
    <View style={[styles.card, style]}>
      <View>
        {!!opinionColumna && <Subtitle style={styles.column}>{opinionColumna}</Subtitle>}
        <Label style={styles.author}>{author}</Label>
      </View>
      <View style={styles.row}>
        <Title style={styles.title}>{title}</Title>
        <View style={styles.portrait}>
          <Avatar source={avatarSrc} size={avatarSize} />
        </View>
      </View>
    </View>
  )
}

export default OpinionCarrouselCard
