import { View } from 'react-native'
import { hasAds } from '@/platform/ads/availability'
import { overlayOnDemand } from '@/presentation/overlays/overlayOnDemand'
import { adBoxStyles } from './adBoxStyles'

interface PortadaBoxProps {
  location: string
  /** 1 to 6. */
  position?: number
  seccion?: string
}

const AdBox = overlayOnDemand(() => import('./AdBox').then((unit) => unit.AdBox), <View style={adBoxStyles.room} />)

/** An ad between the notes. What becomes of it touches nothing around it. */
export function PortadaBox({ location, position = 1, seccion }: PortadaBoxProps) {
  if (!hasAds()) return null
  return <AdBox visible location={location} position={position} seccion={seccion} />
}
