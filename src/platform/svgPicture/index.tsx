import type { ComponentType } from 'react'
import { View } from 'react-native'
import { SvgCss } from 'react-native-svg/css'
import { log } from '@/shared/lib/log'
import type { SvgPictureProps } from './types'

const reportBroken = (error: Error) => log.warn('[SvgPicture] not an SVG document', error)

/** A drawing whose text came from a service or with the app. */
export const SvgPicture: ComponentType<SvgPictureProps> = ({ xml, width, height, label }) => (
  <View accessible={Boolean(label)} role="img" aria-label={label} style={{ width, height }}>
    <SvgCss xml={xml} width={width} height={height} onError={reportBroken} />
  </View>
)
