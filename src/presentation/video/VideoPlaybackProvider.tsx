import { useIsFocused } from '@react-navigation/native'
import { createContext, useContext, type PropsWithChildren } from 'react'
import { useIsCovered } from '@/presentation/overlays/layerStore'

const VideoPlaybackContext = createContext({ isScreenActive: true })

/** Around each screen: its cover videos rest while the reader has another one, or something over it, in front. */
export function VideoPlaybackProvider({ value, children }: PropsWithChildren<{ value?: { isScreenActive: boolean } }>) {
  const isFocused = useIsFocused()
  const isCovered = useIsCovered()
  const isScreenActive = isFocused && !isCovered
  return <VideoPlaybackContext value={value ?? { isScreenActive }}>{children}</VideoPlaybackContext>
}

export const useVideoPlayback = () => useContext(VideoPlaybackContext)
