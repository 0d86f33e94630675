export { PressableLink } from '@/platform/link'
export type { PressableLinkProps } from '@/platform/link/types'
