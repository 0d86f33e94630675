import type { ComponentType } from 'react'
import { SvgCss } from 'react-native-svg/css'
import { log } from '@/shared/lib/log'
import type { SvgPictureProps } from './types'

const reportBroken = (error: Error) => log.warn('[SvgPicture] not an SVG document', error)

/** A drawing whose text came from a service or with the app. */
export const SvgPicture: ComponentType<SvgPictureProps> = (props) => <SvgCss {...props} onError={reportBroken} />
