import { createContext, useContext, useRef, useState, type PropsWithChildren } from 'react'
import { ScrollView, View, type ScrollViewProps } from 'react-native'
import { useAdSlotContext } from '@/application/ads/AdSlotProvider'

interface Anchors {
  /** The parts of the article that a link may name, with their HTML. */
  parts: Map<View, string>
  /** Shows the part with this name. */
  goTo: (name: string) => void
}

const AnchorContext = createContext<Anchors>({ parts: new Map(), goTo: () => {} })

export const useAnchors = () => useContext(AnchorContext)

/** Or a browser scrolls by as much as the page grows above the reader. */
const KEEPS_ITS_OFFSET = { overflowAnchor: 'none' } as object

/** An article's page, which its own links can move. */
export function ArticuloScroll({ children, ...props }: ScrollViewProps) {
  const scroller = useRef<ScrollView>(null)
  const page = useRef<View>(null)
  const [parts] = useState(() => new Map<View, string>())
  const { bannerPosition, bannerHeight } = useAdSlotContext()
  // A banner that leaves the top gives its room to the page, under the reader's eyes. The text has to stay where it is.
  const lead = bannerPosition === 'bottom' ? bannerHeight : 0

  const goTo = (name: string) => {
    const [part] = [...parts].find(([, html]) => namesIn(html).includes(name)) ?? []
    if (page.current) part?.measureLayout(page.current, (_x, y) => scroller.current?.scrollTo({ y }))
  }
  return (
    <ScrollView {...props} ref={scroller} style={[props.style, KEEPS_ITS_OFFSET]}>
      <View ref={page} style={{ paddingTop: lead }}>
        <AnchorContext value={{ parts, goTo }}>{children}</AnchorContext>
      </View>
    </ScrollView>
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
