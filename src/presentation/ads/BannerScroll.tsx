import { useState, type Ref } from 'react'
import { ScrollView, type ScrollViewProps } from 'react-native'
import { useBannerRoom } from '@/application/ads/AdSlotProvider'
import { useScreenFrame } from '@/application/layout/screenFrame'
import { useScrollRest } from '@/platform/scroll'

interface BannerScrollProps extends ScrollViewProps {
  ref?: Ref<ScrollView>
  /** How far the reader goes before the banner gives way. */
  scrollThreshold?: number
  /** Another value: the app has moved the page to its top, which a phone does not report. */
  visit?: string
}

/**
 * A page under the sticky banner. Once the reader is well into it, the banner stands at the bottom. It moves only while
 * the page is at rest, and what the reader looks at stays where it is.
 */
export function BannerScroll({
  scrollThreshold = 200,
  visit,
  onScroll,
  contentContainerStyle,
  ...props
}: BannerScrollProps) {
  // Above the text, which so stays under the reader's eyes; below it, where the banner then covers the page's end.
  const room = useBannerRoom()
  const [isDeep, setIsDeep] = useState(false)
  const rest = useScrollRest(({ y }) => setIsDeep(y > scrollThreshold))
  const [lastVisit, setLastVisit] = useState(visit)
  if (lastVisit !== visit) {
    setLastVisit(visit)
    setIsDeep(false)
  }
  useScreenFrame({ controlledPosition: isDeep ? 'bottom' : 'top' })

  return (
    <ScrollView
      {...props}
      {...rest}
      onScroll={(event) => {
        onScroll?.(event)
        rest.onScroll?.(event)
      }}
      contentContainerStyle={[contentContainerStyle, { paddingVertical: room }]}
    />
  )
}
