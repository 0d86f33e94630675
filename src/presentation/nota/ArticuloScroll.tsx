import { createContext, useContext, useRef, useState, type PropsWithChildren } from 'react'
import { View, type ScrollView, type ScrollViewProps } from 'react-native'
import { useBannerRoom } from '@/application/ads/AdSlotProvider'
import { BannerScroll } from '@/presentation/ads/BannerScroll'

interface Anchors {
  /** The parts of the article that a link may name, with their HTML. */
  parts: Map<View, string>
  /** Shows the part with this name. */
  goTo: (name: string) => void
}

const AnchorContext = createContext<Anchors>({ parts: new Map(), goTo: () => {} })

export const useAnchors = () => useContext(AnchorContext)

/** An article's page, which its own links can move. */
export function ArticuloScroll({ children, ...props }: ScrollViewProps) {
  const scroller = useRef<ScrollView>(null)
  const page = useRef<View>(null)
  const room = useBannerRoom()
  const [parts] = useState(() => new Map<View, string>())

  const goTo = (name: string) => {
    const [part] = [...parts].find(([, html]) => namesIn(html).includes(name)) ?? []
    if (page.current) part?.measureLayout(page.current, (_x, y) => scroller.current?.scrollTo({ y: y + room }))
  }
  return (
    <BannerScroll {...props} ref={scroller} scrollThreshold={300}>
      <View ref={page}>
        <AnchorContext value={{ parts, goTo }}>{children}</AnchorContext>
      </View>
    </BannerScroll>
  )
}

const namesIn = (html: string) => [...html.matchAll(/<[^>]*\s(?:id|name)=["']?([^\s"'>]+)/gi)].map(([, name]) => name)

/** A block of an article. */
export function Part({ html, children }: PropsWithChildren<{ html: string }>) {
  const { parts } = useAnchors()
  if (!namesIn(html).length) return children
  const keep = (view: View) => {
    parts.set(view, html)
    return () => void parts.delete(view)
  }
  return <View ref={keep}>{children}</View>
}
