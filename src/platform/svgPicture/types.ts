export interface SvgPictureProps {
  /** A whole SVG document, its style block included. What can't be read as one draws nothing. */
  xml: string
  width: number
  height: number
  /** What it shows; without it, screen readers pass it by. */
  label?: string
}
