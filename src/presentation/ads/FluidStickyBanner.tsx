import { useState } from 'react'
import { Animated, StyleSheet, Text, useWindowDimensions } from 'react-native'
import { getOptimalAdSize } from '@/application/ads/adSizes'
import { getRetryDelay, shouldRetryAd } from '@/application/ads/adsRetry'
import { AD_LABEL_HEIGHT, bannerHeightFor, EMPTY_BANNER_HEIGHT } from '@/application/ads/bannerHeight'
import { useBannerAdConsent } from '@/application/ads/useAdConsent'
import { AD_UNITS } from '@/infrastructure/services/ads/adUnits'
import { BannerView } from '@/platform/ads'
import { useReveal } from '@/presentation/components/useReveal'
import { colors } from '@/presentation/theme/colors'
import { FONT_FAMILY, FONT_SIZE } from '@/presentation/theme/layoutTokens'
import { AdFallback } from './AdFallback'
import { useAdLoad, type AdError } from './useAdLoad'

/** Each way: out at one edge, in at the other. */
const FADE_MS = 110

const codeOf = ({ code, message }: AdError) => String(code ?? message)

const retryDelay = (error: AdError, retriesMade: number) =>
  shouldRetryAd('banner', codeOf(error), retriesMade) ? getRetryDelay('banner', retriesMade) : undefined

interface FluidStickyBannerProps {
  visible: boolean
  seccion?: string
  controlledPosition: 'top' | 'bottom'
  /** The top bar's height. */
  topOffset: number
}

/** Floats at the top of the screen or above the bottom bar. The ad stays the same when it moves. */
export function FluidStickyBanner({ visible, seccion, controlledPosition, topOffset }: FluidStickyBannerProps) {
  const { width } = useWindowDimensions()
  const { isReady, requestOptions } = useBannerAdConsent(seccion)
  const { attempt, failure, hasGivenUp, onLoaded, onFailed } = useAdLoad(retryDelay)
  const [place, setPlace] = useState(controlledPosition)
  const opacity = useReveal(place === controlledPosition, FADE_MS, () => setPlace(controlledPosition))
  // At the top the page begins below the banner, and would move with it.
  const height = hasGivenUp && place === 'bottom' ? EMPTY_BANNER_HEIGHT : bannerHeightFor(width)

  if (!visible || !isReady) return null
  return (
    <Animated.View
      style={[
        styles.slot,
        { height, opacity },
        place === 'top' ? [styles.top, { top: topOffset }] : styles.bottom,
        hasGivenUp && styles.empty,
      ]}
    >
      {hasGivenUp ? (
        <AdFallback adType="banner" errorCode={codeOf(failure!)} />
      ) : (
        !failure && (
          <BannerView
            key={attempt}
            unit={AD_UNITS.RESPONSIVE_ARTICLE_STICKY}
            sizes={[getOptimalAdSize('STICKY', width)]}
            requestOptions={requestOptions}
            onLoaded={onLoaded}
            onFailed={onFailed}
          />
        )
      )}
      <Text style={styles.label}>[Publicidad]</Text>
    </Animated.View>
  )
}

const styles = StyleSheet.create({
  slot: {
    position: 'absolute',
    left: 0,
    right: 0,
    zIndex: 999,
    alignItems: 'center',
    justifyContent: 'flex-end',
    backgroundColor: colors.white,
  },
  top: { borderBottomWidth: 1, borderBottomColor: colors.borderSutil },
  bottom: { bottom: 0, borderTopWidth: 1, borderTopColor: colors.borderSutil },
  empty: { justifyContent: 'center' },
  label: {
    height: AD_LABEL_HEIGHT,
    paddingTop: 2,
    textAlign: 'center',
    color: colors.gris60,
    fontFamily: FONT_FAMILY.regular,
    fontSize: FONT_SIZE.xxs,
  },
})
