import { Component, createContext, useContext, useRef, useState, type PropsWithChildren, type RefObject } from 'react'
import { View, type ReadOnlyElement, type ScrollView, type ScrollViewProps } from 'react-native'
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
        <AnchorContext value={{ parts, goTo }}>
          <PlaceKeeper scroller={scroller}>{children}</PlaceKeeper>
        </AnchorContext>
      </View>
    </BannerScroll>
  )
}

type PlaceKeeperProps = PropsWithChildren<{ scroller: RefObject<ScrollView | null> }>

/**
 * What the reader sees stays where it is when the page is drawn anew: with new entries of a live article above it, or in
 * another text size. A phone sees to none of that by itself.
 */
class PlaceKeeper extends Component<PlaceKeeperProps> {
  getSnapshotBeforeUpdate() {
    const view = this.props.scroller.current?.getNativeScrollRef()
    if (!view?.scrollTop) return null
    const edge = view.getBoundingClientRect().top
    const seen = partsBelow(edge, view).map((part) => {
      const { top, height } = part.getBoundingClientRect()
      // A long paragraph also grows above the line that is read.
      return { part, share: Math.max(0, edge - top) / (height || 1), y: Math.max(edge, top) }
    })
    return { view, seen }
  }

  componentDidUpdate(
    _props: PlaceKeeperProps,
    _state: unknown,
    before: ReturnType<PlaceKeeper['getSnapshotBeforeUpdate']>,
  ) {
    const kept = before?.seen.find(({ part }) => part.isConnected)
    if (!before || !kept) return
    const { top, height } = kept.part.getBoundingClientRect()
    const moved = Math.round(top + kept.share * height - kept.y)
    if (!moved) return
    const y = before.view.scrollTop + moved
    const follow = () => this.props.scroller.current?.scrollTo({ y, animated: false })
    follow()
    // A phone scrolls before it has drawn the page, and no further than the old one went.
    requestAnimationFrame(follow)
  }

  render() {
    return this.props.children
  }
}

/** The innermost part that reaches below this height of the screen, and those after it, should it be gone. */
function partsBelow(edge: number, view: ReadOnlyElement): ReadOnlyElement[] {
  const parts = [...view.children]
  const first = parts.findIndex((part) => part.getBoundingClientRect().bottom > edge)
  return first < 0 ? [view] : [...partsBelow(edge, parts[first]!), ...parts.slice(first + 1)]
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
