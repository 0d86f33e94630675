import { useIsFocused } from '@react-navigation/native'
import { useEffect, useRef, useState } from 'react'
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native'
import { useBannerAdConsent } from '@/application/ads/useAdConsent'
import { boxUnit } from '@/infrastructure/services/ads/adUnits'
import { BannerView } from '@/platform/ads'
import { colors } from '@/presentation/theme/colors'
import { FONT_FAMILY, FONT_SIZE, SPACING } from '@/presentation/theme/layoutTokens'
import { adBoxStyles } from './adBoxStyles'
import { AdsErrorBoundary } from './AdsErrorBoundary'
import { useAdLoad } from './useAdLoad'

const MAX_RETRIES = 3
const RETRY_STEP_MS = 300
const LOOK_AGAIN_MS = 500

/** The server may have an ad a moment later; any other failure lasts longer than the reader looks. */
const retryDelay = ({ message }: Error, retriesMade: number) =>
  message.includes('error-code-no-fill') && retriesMade < MAX_RETRIES ? RETRY_STEP_MS * (retriesMade + 1) : undefined

interface AdBoxProps {
  visible: boolean
  location: string
  position: number
  seccion?: string
}

/** A failure in it leaves its room, so that nothing moves. */
export const AdBox = (props: AdBoxProps) => (
  <AdsErrorBoundary fallback={<View style={adBoxStyles.room} />}>
    <Box {...props} />
  </AdsErrorBoundary>
)

/** Asks for its ad while its screen is in front, and for another when the reader comes back. */
function Box({ location, position, seccion }: AdBoxProps) {
  const isFocused = useIsFocused()
  const { isReady, requestOptions } = useBannerAdConsent(seccion)
  const { attempt, failure, hasGivenUp, onLoaded, onFailed } = useAdLoad(retryDelay)

  const { height } = useWindowDimensions()
  const room = useRef<View>(null)
  const [isGone, setIsGone] = useState(false)
  const isLeft = hasGivenUp && isFocused && !isGone
  useEffect(() => {
    if (!isLeft) return
    // Its room closes once that moves nothing under the reader's eyes.
    const look = () => room.current?.measureInWindow((_x, y) => setIsGone(y >= height))
    const timer = setInterval(look, LOOK_AGAIN_MS)
    return () => clearInterval(timer)
  }, [isLeft, height])

  if (isGone) return null
  if (!isFocused || !isReady || failure) return <View ref={room} style={adBoxStyles.room} />
  return (
    <View style={[adBoxStyles.room, styles.box]}>
      <BannerView
        key={attempt}
        unit={boxUnit(location, position)}
        sizes={['MEDIUM_RECTANGLE', 'LARGE_BANNER', 'BANNER']}
        requestOptions={requestOptions}
        onLoaded={onLoaded}
        onFailed={onFailed}
      />
      <Text style={[adBoxStyles.label, styles.label]}>[Publicidad]</Text>
    </View>
  )
}

const styles = StyleSheet.create({
  box: { backgroundColor: colors.gris05 },
  label: {
    paddingTop: SPACING.xxs,
    textAlign: 'center',
    color: colors.gris60,
    fontFamily: FONT_FAMILY.regular,
    fontSize: FONT_SIZE.captionLg,
  },
})
