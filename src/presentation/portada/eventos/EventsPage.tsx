import { StatusBar } from 'expo-status-bar'
import { Modal, Pressable, Text, useWindowDimensions, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { WebView } from '@/platform/webView'
import { BackArrowIcon } from '@/presentation/icons/BackArrowIcon'
import { createExperienceComponentStyles } from '@/presentation/overlays/experienceComponentStyles'
import { colors } from '@/presentation/theme/colors'
import { setting } from '@/shared/config/settings'

interface EventsPageProps {
  visible: boolean
  onClose: () => void
}

/** The events website over the whole app. The system's back key belongs to the page. */
export function EventsPage({ visible, onClose }: EventsPageProps) {
  const { width, height } = useWindowDimensions()
  const insets = useSafeAreaInsets()
  const styles = createExperienceComponentStyles(width, height)
  const barHeight = Math.max(styles.webViewHeader.height, insets.top + 10 + styles.closeButton.minHeight)
  return (
    <Modal visible={visible} animationType="slide" statusBarTranslucent navigationBarTranslucent>
      <StatusBar style="light" />
      <View style={{ flex: 1, paddingTop: barHeight, paddingBottom: insets.bottom, backgroundColor: colors.black }}>
        <View
          style={[
            styles.webViewHeader,
            { height: barHeight, paddingTop: insets.top + 10, backgroundColor: colors.black },
          ]}
        >
          <Pressable
            role="button"
            onPress={onClose}
            hitSlop={8}
            style={({ pressed }) => [styles.closeButton, pressed && { opacity: 0.7 }]}
          >
            <BackArrowIcon width={14} height={14} color={colors.white} />
            <Text style={styles.closeButtonText}>Regresar a El Trevandal</Text>
          </Pressable>
        </View>
        <WebView
          source={{ uri: setting('EXPERIENCIAS_URL') }}
          style={styles.webView}
          startInLoadingState
          scalesPageToFit
          mixedContentMode="compatibility"
          allowsInlineMediaPlayback
          mediaPlaybackRequiresUserAction={false}
        />
      </View>
    </Modal>
  )
}
