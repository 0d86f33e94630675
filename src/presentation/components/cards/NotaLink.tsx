import { PressableLink, type PressableLinkProps } from '@/presentation/atoms/PressableLink'
import { useNotaLink, type NotaTarget } from './useNotaLink'

type NotaLinkProps = NotaTarget & Omit<PressableLinkProps, 'href' | 'onPress'>

/** A card that opens an article: a button on the phone, a link in a browser. */
export function NotaLink({ screen, params, url, ...props }: NotaLinkProps) {
  return <PressableLink {...props} {...useNotaLink({ screen, params, url })} />
}
