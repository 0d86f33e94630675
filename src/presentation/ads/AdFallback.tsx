import { StyleSheet, Text, View } from 'react-native'
import { colors } from '@/presentation/theme/colors'
import { FONT_FAMILY, FONT_SIZE } from '@/presentation/theme/layoutTokens'

/** By the ads library's name for the fault, or its number. */
const MESSAGES: Record<string, string> = {
  ERROR_CODE_NO_FILL: 'Sin anuncios disponibles',
  3: 'Sin anuncios disponibles',
  ERROR_CODE_NETWORK_ERROR: 'Error de conexión',
  2: 'Error de conexión',
  ERROR_CODE_INVALID_REQUEST: 'Configuración incorrecta',
  1: 'Configuración incorrecta',
  ERROR_CODE_INTERNAL_ERROR: 'Error interno',
  0: 'Error interno',
}

const HEIGHTS = { banner: 50, box: 250 }

interface AdFallbackProps {
  adType: keyof typeof HEIGHTS | 'interstitial'
  errorCode?: string
}

/** Stands where an ad failed for good. */
export function AdFallback({ adType, errorCode }: AdFallbackProps) {
  if (adType === 'interstitial') return null
  const message = errorCode ? (MESSAGES[errorCode] ?? 'Error al cargar anuncio') : 'No se pudo cargar el anuncio'
  return (
    <View style={[styles.box, { height: HEIGHTS[adType] }]}>
      <Text style={styles.text}>{message}</Text>
    </View>
  )
}

const styles = StyleSheet.create({
  box: {
    width: '100%',
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: colors.borderSutil,
    backgroundColor: colors.lightAlt,
  },
  text: { color: colors.gris60, fontFamily: FONT_FAMILY.regular, fontSize: FONT_SIZE.caption },
})
