import { useEffect, useEffectEvent } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { dialog } from '../dialog'
import { simulatedBannerFailure, simulatedInterstitials } from './availability.web'
import type { Ads, AdSize, BannerViewComponent } from './types'

const SIZES: Record<AdSize, { width: number; height: number }> = {
  BANNER: { width: 320, height: 50 },
  LARGE_BANNER: { width: 320, height: 100 },
  MEDIUM_RECTANGLE: { width: 300, height: 250 },
  FULL_BANNER: { width: 468, height: 60 },
}

const nameOf = (unit: string) => unit.slice(unit.lastIndexOf('/') + 1)

/** Shows where an ad stands on the phone, and how large it is. */
export const BannerView: BannerViewComponent = ({ unit, sizes: [first = 'BANNER'], onLoaded, onFailed }) => {
  const size = SIZES[first]
  const load = useEffectEvent(() => {
    const code = simulatedBannerFailure()
    if (code) onFailed?.(Object.assign(new Error(code), { code }))
    else onLoaded?.(size)
  })
  useEffect(() => load(), [unit, first])

  return (
    <View style={[styles.box, size]}>
      <Text style={styles.text}>Publicidad</Text>
      <Text style={styles.text}>{nameOf(unit)}</Text>
    </View>
  )
}

export const ads: Ads = {
  async initialize() {},
  loadInterstitial(unit, _options, events) {
    const behaviour = simulatedInterstitials()
    const timer = setTimeout(() => {
      if (behaviour === 'on') events.onLoaded()
      else if (behaviour !== 'hang') events.onError(new Error('En el navegador no hay anuncios a pantalla completa'))
    })
    let isReleased = false
    return {
      async show() {
        events.onOpened()
        const onPress = () => {
          if (!isReleased) events.onClosed()
        }
        dialog.alert('Publicidad', nameOf(unit), [{ text: 'Cerrar anuncio', style: 'cancel', onPress }])
      },
      release() {
        isReleased = true
        clearTimeout(timer)
      },
    }
  },
}

const styles = StyleSheet.create({
  box: { maxWidth: '100%', alignItems: 'center', justifyContent: 'center', backgroundColor: '#e6e6e6' },
  text: { color: '#595959', fontSize: 12 },
})
