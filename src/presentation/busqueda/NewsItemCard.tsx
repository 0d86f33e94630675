import { useQuery } from '@tanstack/react-query'
import { memo } from 'react'
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native'
import useEffectiveDeviceSize from '@/application/layout/useEffectiveDeviceSize'
import { createNotaQueryOptions } from '@/application/nota/useNotaQuery'
import MetadataInfo from '@/presentation/atoms/MetadataInfo'
import OptimizedImage from '@/presentation/atoms/OptimizedImage'
import { PressableLink } from '@/presentation/atoms/PressableLink'
import { createNewsListCardStyles } from '@/presentation/components/cards/newsListCardStyles'
import { heading } from '@/presentation/components/heading'
import { colors } from '@/presentation/theme/colors'
import { CARD_WIDTH_RATIO, RADIUS } from '@/presentation/theme/layoutTokens'
import { useLook } from '@/presentation/theme/look'
import { extractUrlPath } from '@/shared/utils/notaUrlPath'

export interface NewsItemCardProps {
  title: string
  imageUrl: string
  pubdate: string
  /** The result's address. */
  href: string
  onPress: () => void
}

const thumbnailSide = (width: number) => Math.min(96, Math.max(72, Math.round(width * 0.24)))

/** "/periodismo-de-investigacion/nota" → "PERIODISMO DE INVESTIGACION" */
const firstSegment = (path = '') => (path.split('/').find(Boolean) ?? '').replaceAll('-', ' ').toUpperCase()

/** A search result. Search knows little of an article: section, author and time come from the article itself. */
export const NewsItemCard = memo(
  function NewsItemCard({ title, imageUrl, href, onPress }: NewsItemCardProps) {
    const { width } = useWindowDimensions()
    const side = thumbnailSide(useEffectiveDeviceSize().width)
    const look = useLook()
    const styles = createNewsListCardStyles(width).in(look)
    const urlPath = extractUrlPath(href) ?? undefined
    const { data: nota } = useQuery(createNotaQueryOptions({ urlPath }))

    const authors = nota?.autoresList.map(({ nombre }) => nombre) ?? []
    const credits = authors.filter((nombre) => nombre && nombre.trim().toLowerCase() !== 'redacción')

    return (
      <PressableLink
        href={urlPath ?? href}
        onPress={onPress}
        style={({ pressed }) => [styles.row, own.row, pressed && { opacity: 0.8 }]}
      >
        <OptimizedImage
          source={imageUrl}
          recyclingKey={imageUrl}
          style={[own.picture, { width: side, height: side }]}
        />
        <View style={styles.texts}>
          <Text style={styles.section}>{nota?.section.trim().toUpperCase() || firstSegment(urlPath)}</Text>
          <Text {...heading(2)} numberOfLines={7} style={styles.headline}>
            {title}
          </Text>
          <MetadataInfo
            credits={credits}
            displayDate={nota?.fechaRaw}
            variant={look.variant}
            context="list"
            containerLines={1}
            style={styles.metadata}
            styleText={styles.metadataText}
            relojColorOverride={styles.metadataText.color}
          />
        </View>
      </PressableLink>
    )
  },
  (a, b) => a.title === b.title && a.imageUrl === b.imageUrl && a.pubdate === b.pubdate && a.href === b.href,
)

const own = StyleSheet.create({
  row: { width: `${CARD_WIDTH_RATIO * 100}%`, alignSelf: 'center' },
  picture: { borderRadius: RADIUS.sm, backgroundColor: colors.gris05 },
})
