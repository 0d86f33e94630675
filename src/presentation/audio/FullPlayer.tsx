import { StatusBar } from 'expo-status-bar'
import { useEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import { useAudio } from '@/application/audio/useAudio'
import { useAudioPlayerModalStore } from '@/application/audio/useAudioPlayerModalStore'
import { useFrameStore } from '@/application/layout/screenFrame'
import { Layer } from '@/presentation/overlays/Layer'
import { colors } from '@/presentation/theme/colors'
import { AudioPlayerContent } from './AudioPlayerContent'

export function FullPlayer({ visible }: { visible: boolean }) {
  return (
    <Layer name="player" label="Reproductor de audio" animation="slide" visible={visible} onClose={close}>
      <Player />
    </Layer>
  )
}

const isPodcast = () => useAudio.getState().currentTrack?.domain === 'podcast'

/** An article goes on under the floating button; a podcast has no place but this. */
function close() {
  if (isPodcast()) useAudio.getState().pause()
  useAudioPlayerModalStore.getState().close()
}

function Player() {
  // Only now that it is out of sight, or it would empty while it slides away.
  // Another place in front has ended it already, and may have a sound of its own.
  useEffect(() => {
    const place = useFrameStore.getState().front.key
    return () => {
      if (isPodcast() && useFrameStore.getState().front.key === place) useAudio.getState().unload()
    }
  }, [])
  return (
    <View style={styles.player}>
      <StatusBar style="light" />
      <AudioPlayerContent onClose={close} isModal />
    </View>
  )
}

const styles = StyleSheet.create({ player: { flex: 1, backgroundColor: colors.black } })
