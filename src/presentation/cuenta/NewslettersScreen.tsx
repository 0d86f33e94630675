import { PixelRatio, Pressable, ScrollView, StyleSheet, Text, useWindowDimensions, View } from 'react-native'
import { useNewsletters } from '@/application/cuenta/useNewsletters'
import { useUserContext } from '@/application/cuenta/UserProvider'
import { selectFontSizeMultiplier, useFontSizeStore } from '@/application/nota/useFontSizeStore'
import type { Newsletter } from '@/domain/entities/newsletter'
import { newsletterStore } from '@/infrastructure/api/newsletterStore'
import OptimizedImage from '@/presentation/atoms/OptimizedImage'
import { heading } from '@/presentation/components/heading'
import { PullToRefresh } from '@/presentation/components/PullToRefresh'
import { ScreenContent } from '@/presentation/components/ScreenContent'
import { colors } from '@/presentation/theme/colors'
import { FONT_FAMILY, FONT_SIZE, LINE_HEIGHT, RADIUS, scaleFont, SPACING } from '@/presentation/theme/layoutTokens'
import { LoginInvitation } from './LoginInvitation'

/** The newspaper's newsletters, to subscribe to and to leave. */
export default function NewslettersScreen() {
  const { isLoggedIn } = useUserContext()
  return isLoggedIn ? <Newsletters /> : <LoginInvitation title="Newsletters" />
}

function Newsletters() {
  const { width } = useWindowDimensions()
  const styles = createNewslettersScreenStyles(width, useFontSizeStore(selectFontSizeMultiplier))
  const { newsletters, error, isLoading, refetch, toggle } = useNewsletters()

  return (
    <View style={styles.screen}>
      <ScreenContent
        loading={isLoading}
        error={error}
        onRetry={refetch}
        failure="No se pudieron cargar los newsletters."
        empty={
          <View style={styles.content}>
            <Intro styles={styles} />
            <Text style={styles.description}>Por ahora no hay boletines.</Text>
          </View>
        }
      >
        {Boolean(newsletters?.length) && (
          <ScrollView
            showsVerticalScrollIndicator={false}
            refreshControl={<PullToRefresh onRefresh={refetch} />}
            contentContainerStyle={styles.content}
          >
            <Intro styles={styles} />
            {newsletters?.map((newsletter) => (
              <NewsletterCard
                key={newsletter.uid}
                newsletter={newsletter}
                onToggle={() => void toggle(newsletter)}
                styles={styles}
              />
            ))}
          </ScrollView>
        )}
      </ScreenContent>
    </View>
  )
}

const Intro = ({ styles }: { styles: Styles }) => (
  <View style={styles.intro}>
    <Text {...heading(1)} style={styles.title}>
      Newsletters
    </Text>
    <Text style={styles.instructions}>Selecciona los boletines que quieres recibir</Text>
  </View>
)

interface NewsletterCardProps {
  newsletter: Newsletter
  onToggle: () => void
  styles: Styles
}

function NewsletterCard({ newsletter, onToggle, styles }: NewsletterCardProps) {
  const { name, description, url, frecuency, isSubscribed } = newsletter
  return (
    <View style={styles.card}>
      <OptimizedImage source={url} style={styles.picture} />
      <View style={styles.text}>
        <View style={styles.row}>
          <View style={styles.names}>
            <Text {...heading(2)} style={styles.name}>
              {name}
            </Text>
            <Text style={styles.frequency}>{newsletterStore.getReadableFrequency(frecuency)}</Text>
          </View>
          <Pressable
            role="switch"
            aria-label={name}
            aria-checked={isSubscribed}
            onPress={onToggle}
            style={({ pressed }) => [styles.button, isSubscribed && styles.subscribed, pressed && styles.pressed]}
          >
            <Text style={[styles.buttonText, isSubscribed && styles.subscribedText]}>
              {isSubscribed ? '✓ Suscrito' : '+ Suscribirse'}
            </Text>
          </Pressable>
        </View>
        <Text style={styles.description}>{description}</Text>
      </View>
    </View>
  )
}

type Styles = ReturnType<typeof createNewslettersScreenStyles>

function createNewslettersScreenStyles(width: number, multiplier: number) {
  const size = (points: number) => scaleFont(points, width) * multiplier
  const line = (points: number) => Math.round(size(points))
  return StyleSheet.create({
    screen: { flex: 1, backgroundColor: colors.white },
    content: { width: '100%', maxWidth: 672, alignSelf: 'center', gap: SPACING.md, padding: SPACING.md },
    intro: { gap: SPACING.xxs, paddingVertical: SPACING.xs },
    title: { fontFamily: FONT_FAMILY.display, fontSize: size(FONT_SIZE.xxl), color: colors.black },
    instructions: { fontFamily: FONT_FAMILY.regular, fontSize: size(FONT_SIZE.sm), color: colors.gris60 },
    card: {
      overflow: 'hidden',
      borderRadius: RADIUS.xl,
      backgroundColor: colors.white,
      boxShadow: '0 1px 6px rgba(0, 0, 0, 0.15)',
    },
    picture: { height: 100, backgroundColor: colors.skeletonBase },
    text: { gap: SPACING.sm, padding: SPACING.md },
    // The button goes below the name when both do not fit beside each other.
    row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: SPACING.sm },
    names: { flexGrow: 1, flexShrink: 1, flexBasis: size(FONT_SIZE.lgAlt) * 5 * PixelRatio.getFontScale() },
    name: { fontFamily: FONT_FAMILY.bold, fontSize: size(FONT_SIZE.lgAlt), color: colors.black },
    frequency: { fontFamily: FONT_FAMILY.medium, fontSize: size(FONT_SIZE.captionLg), color: colors.gris60 },
    button: {
      minWidth: 110,
      minHeight: 48,
      alignItems: 'center',
      justifyContent: 'center',
      paddingHorizontal: SPACING.md,
      paddingVertical: 10,
      borderWidth: 1,
      borderColor: colors.azulTrevandal,
      borderRadius: 24,
    },
    subscribed: { backgroundColor: colors.azulTrevandal },
    buttonText: { fontFamily: FONT_FAMILY.medium, fontSize: size(FONT_SIZE.sm), color: colors.azulTrevandal },
    subscribedText: { color: colors.white },
    description: {
      fontFamily: FONT_FAMILY.regular,
      fontSize: size(FONT_SIZE.smLg),
      lineHeight: line(LINE_HEIGHT.relaxed),
      color: colors.textPrimary,
    },
    pressed: { opacity: 0.7 },
  })
}
