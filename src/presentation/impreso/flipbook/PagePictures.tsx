import { useEffect, useEffectEvent, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { FlipbookViewItem } from '@/domain/entities/flipbook'
import OptimizedImage from '@/presentation/atoms/OptimizedImage'
import type { PageLoad } from './usePageLoad'

export interface PictureOptions {
  /** Of pictures that do not lie on the device already. */
  imageCachePolicy?: 'none' | 'memory-disk'
  /** Where to show a picture from: its address, or that of a file, which may first have to be downloaded. */
  findPicture?: (address: string) => Promise<string>
}

interface PagePicturesProps extends PictureOptions {
  page: FlipbookViewItem
  index: number
  load: PageLoad
}

/** A page at the top of its room, or two that meet in the middle. */
export function PagePictures({ page, index, load, ...options }: PagePicturesProps) {
  const { url, urlRight, isDoubleCombined } = page
  const isPair = isDoubleCombined && urlRight
  return (
    <View accessible accessibilityRole="image" accessibilityLabel={`Página ${index + 1}`} style={styles.row}>
      <Picture
        key={`${url}:${load.attempt}`}
        address={url}
        position={isPair ? 'right center' : isDoubleCombined ? 'center' : 'top center'}
        onLoad={({ source }) => load.loaded('left', source)}
        onError={({ error }) => load.failed('left', error)}
        {...options}
      />
      {isPair && (
        <Picture
          key={`${urlRight}:${load.attempt}`}
          address={urlRight}
          position="left center"
          onLoad={({ source }) => load.loaded('right', source)}
          onError={({ error }) => load.failed('right', error)}
          {...options}
        />
      )}
    </View>
  )
}

interface PictureProps extends PictureOptions, Pick<React.ComponentProps<typeof OptimizedImage>, 'onLoad' | 'onError'> {
  address: string
  position: 'center' | 'top center' | 'left center' | 'right center'
}

function Picture({ address, position, findPicture, imageCachePolicy = 'memory-disk', ...events }: PictureProps) {
  const [source, setSource] = useState(findPicture ? '' : address)
  const find = useEffectEvent(() => findPicture?.(address))
  useEffect(() => {
    // The address itself is worth a try when no file could be had.
    find()?.then(setSource, () => setSource(address))
  }, [address])

  if (!source) return <View style={styles.picture} />
  return (
    <OptimizedImage
      {...events}
      source={source}
      contentFit="contain"
      contentPosition={position}
      priority="high"
      cachePolicy={source.startsWith('file://') ? 'none' : imageCachePolicy}
      // Zooming shows every dot that was printed.
      allowDownscaling={false}
      recyclingKey={address}
      style={styles.picture}
    />
  )
}

const styles = StyleSheet.create({
  row: { flex: 1, flexDirection: 'row' },
  picture: { flex: 1 },
})
