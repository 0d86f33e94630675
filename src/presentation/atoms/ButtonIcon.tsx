import type { ImageProps } from 'expo-image'
import type { ComponentType } from 'react'
import type { IconProps } from '../icons/LineIcon'
import OptimizedImage from './OptimizedImage'

/** A drawing of the app's own, or a picture. */
export type IconSource = ComponentType<IconProps> | NonNullable<ImageProps['source']>

interface ButtonIconProps {
  icon: IconSource
  color?: string
  svgProps?: IconProps
  iconStyle?: ImageProps['style']
}

const isDrawing = (icon: IconSource): icon is ComponentType<IconProps> =>
  typeof icon === 'function' || (typeof icon === 'object' && '$$typeof' in icon)

export function ButtonIcon({ icon: Icon, color, svgProps, iconStyle }: ButtonIconProps) {
  if (isDrawing(Icon)) return <Icon {...svgProps} {...(color && { color, fill: color })} />
  return <OptimizedImage source={Icon} contentFit="contain" tintColor={color} style={iconStyle} />
}
