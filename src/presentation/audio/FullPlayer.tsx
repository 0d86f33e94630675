import { useEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import { pause } from '@/application/audio/playback'
import { useAudioPlayerModalStore } from '@/application/audio/useAudioPlayerModalStore'
import { AudioManager } from '@/infrastructure/services/audio/AudioManager'
import { NavbarBottom } from '@/presentation/layout/bottombar/NavbarBottom'
import { Layer } from '@/presentation/overlays/Layer'
import { colors } from '@/presentation/theme/colors'
import { AudioPlayerContent } from './AudioPlayerContent'
import { AudioTopBanner } from './AudioTopBanner'

export function FullPlayer({ visible }: { visible: boolean }) {
  return (
    <Layer name="player" label="Reproductor de audio" animation="slide" visible={visible} onClose={close}>
      <Player />
    </Layer>
  )
}

const isPodcast = () => AudioManager.getStatus().currentTrack?.domain === 'podcast'

/** An article goes on under the floating button; a podcast has no place but this. */
function close() {
  if (isPodcast()) pause()
  useAudioPlayerModalStore.getState().close()
}

function Player() {
  // Only now that it is out of sight, or it would empty while it slides away.
  useEffect(() => () => (isPodcast() ? AudioManager.unload() : undefined), [])
  return (
    <View style={styles.player}>
      <AudioTopBanner />
      <AudioPlayerContent onClose={close} />
      <NavbarBottom onPress={close} />
    </View>
  )
}

const styles = StyleSheet.create({ player: { flex: 1, backgroundColor: colors.black } })
