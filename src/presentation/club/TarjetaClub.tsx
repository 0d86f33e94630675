import { useState, type Ref } from 'react'
import { Image, Pressable, Text, useWindowDimensions, View, type ImageStyle } from 'react-native'
import { useReconnect } from '@/application/network/connection'
import OptimizedImage from '@/presentation/atoms/OptimizedImage'
import { ClubRuRedezevuvLogo } from './ClubRuRedezevuvLogo'
import { createTarjetaClubStyles } from './tarjetaClubStyles'

interface TarjetaClubProps {
  nombre?: string
  numeroTarjeta?: string
  fechaVencimiento?: string
  onPress?: () => void
  qrUri?: string
  /** Gets the card itself, for a picture of it. */
  cardRef?: Ref<View>
}

/** "0012 3456" → "0012  3456": groups of four, whatever they hold. */
export function groupCardNumber(number: string) {
  const groups = number.replace(/\s/g, '').match(/.{1,4}/g)
  return groups ? groups.join('  ') : number
}

const QR_LABEL = 'Código QR de membresía Club'

/**
 * The app's other pictures lie in graphics memory, where a picture of the card cannot read them. Only they can draw SVG
 * on the phone, though, and that stays outside that memory.
 */
function QrCode({ uri, style }: { uri: string; style: ImageStyle }) {
  const [failed, setFailed] = useState<string>()
  // It may have failed for want of a connection alone.
  useReconnect(() => setFailed(undefined))
  return failed === uri ? (
    <OptimizedImage source={uri} contentFit="contain" accessible accessibilityLabel={QR_LABEL} style={style} />
  ) : (
    <Image
      source={{ uri }}
      resizeMode="contain"
      accessible
      accessibilityLabel={QR_LABEL}
      alt={QR_LABEL}
      onError={() => setFailed(uri)}
      style={style}
    />
  )
}

/** The member's card. Its texts keep their size, since the card keeps its own. */
export function TarjetaClub({
  nombre = 'Nombre Apellido',
  numeroTarjeta = '0000 1234 5678 0000',
  fechaVencimiento = '12/25',
  onPress,
  qrUri,
  cardRef,
}: TarjetaClubProps) {
  const { width } = useWindowDimensions()
  const { styles, cardLogoWidth, cardLogoHeight, holderStyles } = createTarjetaClubStyles(width)
  const holder = holderStyles(nombre)
  return (
    <Pressable
      disabled={!onPress}
      onPress={onPress}
      style={({ pressed }) => [styles.frame, pressed && { opacity: 0.9 }]}
    >
      {/* Merged into its parent it could not be drawn apart. */}
      <View ref={cardRef} collapsable={false} style={styles.card}>
        <ClubRuRedezevuvLogo variant="negativo" width={cardLogoWidth} height={cardLogoHeight} style={styles.logo} />
        <Text allowFontScaling={false} numberOfLines={1} style={styles.number}>
          {groupCardNumber(numeroTarjeta)}
        </Text>
        <View style={styles.footer}>
          <View style={holder.details}>
            <View style={styles.holder}>
              <Text allowFontScaling={false} style={styles.label}>
                TITULAR
              </Text>
              <Text allowFontScaling={false} style={holder.name}>
                {nombre}
              </Text>
            </View>
            <View style={holder.expiry}>
              <Text allowFontScaling={false} style={styles.label}>
                VENCE
              </Text>
              <Text allowFontScaling={false} style={styles.value}>
                {fechaVencimiento}
              </Text>
            </View>
          </View>
          {qrUri ? <QrCode uri={qrUri} style={styles.qr} /> : <View style={[styles.qr, styles.noQr]} />}
        </View>
      </View>
    </Pressable>
  )
}

export default TarjetaClub
