import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { WebView } from '@/platform/webView'
import { colors } from '@/presentation/theme/colors'
import { SPACING } from '@/presentation/theme/layoutTokens'
import type { EmbedProps } from './types'

/** A page of another site inside an article. */
export function RenderIframe({ element }: EmbedProps) {
  const { width: windowWidth } = useWindowDimensions()
  const { src = '', width: givenWidth, height: givenHeight } = element.attributes
  const width = parseInt(givenWidth ?? '', 10) || windowWidth
  const height = parseInt(givenHeight ?? '', 10) || (width * 9) / 16
  return (
    <View style={[styles.frame, { width: Math.min(width, windowWidth), aspectRatio: width / height }]}>
      <WebView source={{ uri: src }} startInLoadingState />
    </View>
  )
}

const styles = StyleSheet.create({
  frame: { alignSelf: 'center', overflow: 'hidden', marginVertical: SPACING.sm, backgroundColor: colors.black },
})
