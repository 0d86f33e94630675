import { useRoute } from '@react-navigation/native'
import { ActivityIndicator, ScrollView, StyleSheet, Text, useWindowDimensions, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useMergedBenefitDetail } from '@/application/club/clubQueries'
import { openUrl } from '@/platform/openUrl'
import { heading } from '@/presentation/components/heading'
import { Html, type TagStyles } from '@/presentation/components/html/Html'
import { ScreenErrorBoundary } from '@/presentation/navigation/SimpleScreenErrorBoundary'
import { colors } from '@/presentation/theme/colors'
import { FONT_FAMILY, FONT_SIZE, LINE_HEIGHT, RADIUS, SPACING } from '@/presentation/theme/layoutTokens'
import { setting } from '@/shared/config/settings'
import { log } from '@/shared/lib/log'
import { readNumber, readRecord } from '@/shared/utils/read'
import { BenefitHero } from './BenefitHero'
import { CouponBlock, QrBlock } from './BenefitCodes'
import { cleanDescription } from './cleanDescription'
import { ClubBackHeader, useClubBack } from './ClubBackHeader'
import { ClubButton } from './ClubButton'
import { TermsAccordion } from './TermsAccordion'

const HTML_TAGS_STYLES: TagStyles = {
  body: {
    fontFamily: FONT_FAMILY.regular,
    fontSize: FONT_SIZE.lg,
    lineHeight: LINE_HEIGHT.relaxed,
    color: colors.gris60,
  },
  p: { marginBottom: SPACING.xs },
  strong: { fontFamily: FONT_FAMILY.bold, color: colors.negroSuave },
  li: { marginBottom: SPACING.xxs },
}

const openOutside = (url: string) =>
  void openUrl.open(url).catch((err: unknown) => {
    log.error('[DetalleBeneficio] Cannot open reservation URL', { err })
  })

export default function DetalleBeneficioScreen() {
  return (
    <ScreenErrorBoundary screenName="DetalleBeneficioScreen">
      <DetalleBeneficioContent />
    </ScreenErrorBoundary>
  )
}

function DetalleBeneficioContent() {
  const id = readNumber(readRecord(useRoute().params).benefitId, 0)
  const { benefit, isLoading } = useMergedBenefitDetail(id)
  const { width } = useWindowDimensions()
  const { bottom } = useSafeAreaInsets()
  const goBack = useClubBack()
  const description = cleanDescription(benefit?.description ?? '')

  return (
    <View style={styles.screen}>
      <ClubBackHeader onBack={goBack} />
      {isLoading && !benefit ? (
        <ActivityIndicator size="large" color={colors.clubMain} aria-label="Cargando" style={styles.centred} />
      ) : !benefit ? (
        <View style={styles.centred}>
          <Text role="alert" style={styles.failure}>
            No se pudo cargar el beneficio. Intenta de nuevo.
          </Text>
        </View>
      ) : (
        <ScrollView
          showsVerticalScrollIndicator={false}
          contentContainerStyle={{ paddingBottom: bottom + SPACING.xxxl }}
        >
          <BenefitHero benefit={benefit} />
          <View style={styles.content}>
            {benefit.name_long !== '' && (
              <Text {...heading(1)} style={[styles.card, styles.longName]}>
                {benefit.name_long}
              </Text>
            )}
            {benefit.has_promo_code && <CouponBlock id={id} />}
            {benefit.has_qr_code && <QrBlock id={id} />}
            {description !== '' && (
              <View>
                <Html
                  html={description}
                  contentWidth={width - 2 * SPACING.md}
                  tagStyles={HTML_TAGS_STYLES}
                  onLinkPress={(href) => {
                    if (/^(https?|mailto|tel):/i.test(href)) openOutside(href)
                  }}
                />
              </View>
            )}
            {benefit.has_reservation && (
              <ClubButton label="Reservación web" isDark onPress={() => openOutside(setting('CLUB_ORIGIN'))} />
            )}
            {benefit.terms_conditions.length > 0 && <TermsAccordion terms={benefit.terms_conditions} />}
          </View>
        </ScrollView>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.background },
  centred: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: SPACING.xl },
  failure: { color: colors.gris60, fontFamily: FONT_FAMILY.regular, fontSize: FONT_SIZE.md, textAlign: 'center' },
  content: { gap: SPACING.md, padding: SPACING.md },
  card: { padding: SPACING.md, borderRadius: RADIUS.lg, overflow: 'hidden', backgroundColor: colors.white },
  longName: { color: colors.negroSuave, fontFamily: FONT_FAMILY.bold, fontSize: FONT_SIZE.lg },
})
