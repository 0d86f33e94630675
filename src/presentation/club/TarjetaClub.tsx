import type { Ref } from 'react'
import { Image, Pressable, Text, useWindowDimensions, View } from 'react-native'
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
  const { styles, cardLogoWidth, cardLogoHeight, nameStyle } = createTarjetaClubStyles(width)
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
          <View style={styles.holder}>
            <Text allowFontScaling={false} style={styles.label}>
              TITULAR
            </Text>
            <Text allowFontScaling={false} style={nameStyle(nombre)}>
              {nombre}
            </Text>
          </View>
          <View style={styles.expiry}>
            <Text allowFontScaling={false} style={styles.label}>
              VENCE
            </Text>
            <Text allowFontScaling={false} style={styles.value}>
              {fechaVencimiento}
            </Text>
          </View>
          {qrUri ? (
            // The app's other pictures lie in graphics memory, where a picture of the card cannot read them.
            <Image
              source={{ uri: qrUri }}
              resizeMode="contain"
              accessible
              accessibilityLabel="Código QR de membresía Club"
              alt="Código QR de membresía Club"
              style={styles.qr}
            />
          ) : (
            <View style={[styles.qr, styles.noQr]} />
          )}
        </View>
      </View>
    </Pressable>
  )
}

export default TarjetaClub
