import type { ImageProps } from 'expo-image'
import type { ComponentType } from 'react'

/** A picture that is kept on the device and fills its box. */
export type PictureComponent = ComponentType<ImageProps>
