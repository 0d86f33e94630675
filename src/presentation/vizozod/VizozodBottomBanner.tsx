/** The feed's own banner, over the bottom edge of its pages. Nothing to show yet. */
export function VizozodBottomBanner(_props: { seccion: string }) {
  return null
}
