import { Image, type ImageProps } from 'expo-image'
import { useEffect, useState, type CSSProperties } from 'react'
import { View } from 'react-native'
import type { PictureComponent } from './types'

const FILL: CSSProperties = { position: 'absolute', inset: 0, width: '100%', height: '100%' }

const addressOf = (source: ImageProps['source']) =>
  typeof source === 'string' ? source : source && typeof source === 'object' && 'uri' in source ? source.uri : undefined

/** Only its names mean the same in a browser. */
const positionOf = (position: ImageProps['contentPosition']) => (typeof position === 'string' ? position : undefined)

/**
 * The browser fetches, keeps and draws a picture at its own best moment. So an address needs no more than its element,
 * which is drawn once; the library would draw it three times, while the reader scrolls.
 */
export const Picture: PictureComponent = (props) => {
  const { source, placeholder, contentFit = 'cover', contentPosition, priority, accessibilityLabel, style } = props
  const { onLoad, onError } = props
  const address = addressOf(source)
  const [failed, setFailed] = useState<string>()

  // The phone's pictures ask again by themselves when the connection is back.
  useEffect(() => {
    if (!failed) return
    const tryAgain = () => setFailed(undefined)
    window.addEventListener('online', tryAgain)
    return () => window.removeEventListener('online', tryAgain)
  }, [failed])

  if (!address || props.tintColor) return <Image contentFit="cover" {...props} />
  if (failed === address) return <Image source={placeholder} contentFit="cover" style={style} />
  return (
    <View style={[{ overflow: 'hidden' }, style]}>
      <img
        key={address}
        src={address}
        alt={accessibilityLabel ?? ''}
        loading={priority === 'high' ? 'eager' : 'lazy'}
        fetchPriority={priority === 'high' ? 'high' : 'auto'}
        decoding="async"
        onLoad={({ currentTarget: { naturalWidth: width, naturalHeight: height } }) =>
          onLoad?.({ cacheType: 'none', source: { url: address, width, height, mediaType: null } })
        }
        onError={() => {
          setFailed(address)
          onError?.({ error: `The picture ${address} did not load` })
        }}
        style={{ ...FILL, objectFit: contentFit, objectPosition: positionOf(contentPosition) }}
      />
    </View>
  )
}
