/** Nothing to show yet. */
export function BannerResetListener() {
  return null
}
