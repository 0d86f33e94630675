import { useState } from 'react'
import type { VizozodNote } from '@/domain/entities/vizozod'
import { buildFeed, hasMorePages } from '@/domain/use-cases/vizozod'

/** What the feed shows of the latest mix, and where in it the reader is. */
export function useVizozodFeed(latest: VizozodNote[]) {
  const [shown, setShown] = useState({ mix: latest, pages: 1, round: 0 })
  const [place, setPlace] = useState(0)

  // Once the reader has moved on, no note changes under their finger.
  if (place === 0 && shown.mix !== latest) setShown({ ...shown, mix: latest, pages: 1 })

  const restart = () => {
    setPlace(0)
    setShown(({ mix, round }) => ({ mix, pages: 1, round: round + 1 }))
  }

  return {
    items: buildFeed(shown.mix, shown.pages),
    /** Changes when the feed begins again at its top. */
    round: shown.round,
    place,
    setPlace,
    /** Begins again with the latest notes. */
    restart,
    /** The reader is back: the first page stays where it was left, unless there is news. */
    resume() {
      if (shown.mix !== latest || place >= buildFeed(shown.mix, 1).length) restart()
    },
    showMore() {
      if (hasMorePages(shown.mix, shown.pages)) setShown({ ...shown, pages: shown.pages + 1 })
    },
  }
}
