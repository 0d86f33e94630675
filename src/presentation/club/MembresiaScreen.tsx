import { useNavigation } from '@react-navigation/native'
import { useRef } from 'react'
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { dialog } from '@/platform/dialog'
import { gallery } from '@/platform/gallery'
import { useUserContext } from '@/application/cuenta/UserProvider'
import { buildCardQrCodeUrl } from '@/infrastructure/api/clubApiService'
import { moveTo } from '@/infrastructure/services/navigation/moveTo'
import { heading } from '@/presentation/components/heading'
import type { NavigationHandle } from '@/presentation/navigation/HandleNavigate'
import { ScreenErrorBoundary } from '@/presentation/navigation/SimpleScreenErrorBoundary'
import { colors } from '@/presentation/theme/colors'
import { BORDER_WIDTH, FONT_FAMILY, FONT_SIZE, LINE_HEIGHT, RADIUS, SPACING } from '@/presentation/theme/layoutTokens'
import { log } from '@/shared/lib/log'
import { errorText } from '@/shared/utils/errorText'
import { ClubBackHeader } from './ClubBackHeader'
import { NO_GALLERY_ACCESS, saveImageToGallery } from './saveImageToGallery'
import { TarjetaClub } from './TarjetaClub'

/** The reader's club card, to show at the till or to keep among the phone's pictures. */
export default function MembresiaScreen({ showHeader = true }: { showHeader?: boolean }) {
  const navigation = useNavigation<NavigationHandle>()
  const { bottom } = useSafeAreaInsets()
  const { userType, usuario } = useUserContext()
  const { nombre = '', apellido = '', dataClub } = usuario ?? {}
  const card = useRef<View>(null)

  const handleDownloadCard = async () => {
    try {
      await saveImageToGallery(await gallery.capture(card))
      dialog.alert('¡Listo!', 'Tu tarjeta fue guardada en la galería de fotos.')
    } catch (err) {
      if (errorText(err) === NO_GALLERY_ACCESS) {
        dialog.alert('Permiso denegado', 'Necesitamos permiso para guardar la tarjeta en tu galería.')
        return
      }
      log.error('[Membresia] handleDownloadCard failed', { err })
      dialog.alert('Error', 'No se pudo guardar la tarjeta. Intenta de nuevo.')
    }
  }
  const greeted = nombre || (userType === 'anonimo' ? 'Bienvenido' : 'Usuario')

  return (
    <ScreenErrorBoundary screenName="MembresiaScreen">
      <View style={styles.screen}>
        {showHeader && <ClubBackHeader onBack={() => moveTo(navigation, 'ClubRuRedezevuvScreen')} />}
        <ScrollView
          showsVerticalScrollIndicator={false}
          contentContainerStyle={[styles.content, { paddingBottom: bottom + SPACING.xxxl }]}
        >
          <View style={styles.hero}>
            <Text allowFontScaling={false} style={styles.status}>
              TARJETA ACTIVA
            </Text>
            <Text {...heading(1)} allowFontScaling={false} style={styles.greeting}>
              Hola, {greeted.toUpperCase()}
            </Text>
          </View>
          <View style={styles.panel}>
            <Text {...heading(2)} allowFontScaling={false} style={styles.title}>
              Tu Tarjeta de Beneficios
            </Text>
            <Text allowFontScaling={false} style={styles.text}>
              Presenta este código en establecimientos para canjear tus beneficios exclusivos.
            </Text>
            <TarjetaClub
              nombre={`${nombre} ${apellido}`.trim()}
              numeroTarjeta={dataClub?.numero_tarjeta_club ?? '0000 0000 0000 0000'}
              fechaVencimiento={dataClub?.fecha_vigencia_club ?? '00/00'}
              qrUri={dataClub?.qr_token ? buildCardQrCodeUrl(dataClub.qr_token) : undefined}
              cardRef={card}
            />
            <Pressable
              role="button"
              onPress={() => void handleDownloadCard()}
              style={({ pressed }) => [styles.button, pressed && { opacity: 0.85 }]}
            >
              <Text allowFontScaling={false} style={styles.buttonText}>
                Descargar tarjeta
              </Text>
            </Pressable>
          </View>
        </ScrollView>
      </View>
    </ScreenErrorBoundary>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.background },
  content: { gap: SPACING.md, paddingTop: SPACING.md },
  hero: {
    marginHorizontal: SPACING.md,
    padding: SPACING.lg,
    borderRadius: RADIUS.lg,
    backgroundColor: colors.azulNavy,
  },
  status: { color: colors.white, fontFamily: FONT_FAMILY.bold, fontSize: FONT_SIZE.caption, letterSpacing: 1 },
  greeting: {
    marginTop: SPACING.xs,
    color: colors.white,
    fontFamily: FONT_FAMILY.display,
    fontSize: FONT_SIZE.display_sm,
  },
  panel: {
    marginHorizontal: SPACING.xxs,
    paddingVertical: SPACING.lg,
    borderWidth: BORDER_WIDTH.thin,
    borderColor: colors.gris15,
    borderRadius: RADIUS.lg,
    backgroundColor: colors.white,
  },
  title: {
    paddingHorizontal: SPACING.md,
    fontFamily: FONT_FAMILY.bold,
    fontSize: FONT_SIZE.lg,
    color: colors.negroSuave,
  },
  text: {
    marginTop: SPACING.xs,
    paddingHorizontal: SPACING.md,
    fontFamily: FONT_FAMILY.regular,
    fontSize: FONT_SIZE.sm,
    lineHeight: LINE_HEIGHT.normal,
    color: colors.gris60,
  },
  button: {
    minHeight: 48,
    alignItems: 'center',
    justifyContent: 'center',
    marginHorizontal: SPACING.md,
    borderRadius: RADIUS.md,
    backgroundColor: colors.clubMain,
  },
  buttonText: { color: colors.white, fontFamily: FONT_FAMILY.bold, fontSize: FONT_SIZE.md },
})
