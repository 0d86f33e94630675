import type { ComponentType } from 'react'
import type { SvgPictureProps } from './types'

/** As a picture, its text can neither run scripts nor lend its styles to the page. */
export const SvgPicture: ComponentType<SvgPictureProps> = ({ xml, width, height, label = '' }) => (
  <img
    src={`data:image/svg+xml,${encodeURIComponent(xml)}`}
    alt={label}
    width={width}
    height={height}
    draggable={false}
    onError={({ currentTarget }) => (currentTarget.style.visibility = 'hidden')}
    style={{ objectFit: 'contain', flexShrink: 0 }}
  />
)
