import { useNavigation } from '@react-navigation/native'
import { useState, type ReactNode } from 'react'
import { ActivityIndicator, StyleSheet, Text, View } from 'react-native'
import { useClubBenefitCoupon, useClubBenefitQrPublic } from '@/application/club/clubQueries'
import { useUserTypeStore } from '@/application/cuenta/useUserTypeStore'
import OptimizedImage from '@/presentation/atoms/OptimizedImage'
import type { NavigationHandle } from '@/presentation/navigation/HandleNavigate'
import { colors } from '@/presentation/theme/colors'
import { CLUB_LAYOUT, FONT_FAMILY, FONT_SIZE, RADIUS, SPACING } from '@/presentation/theme/layoutTokens'
import { ClubButton } from './ClubButton'

/** The code that a member shows or types at the till. */
export function CouponBlock({ id }: { id: number }) {
  const [isAsked, setIsAsked] = useState(false)
  const { data, isLoading, isError, isFetching } = useClubBenefitCoupon(id, isAsked)
  return (
    <CodeBlock
      label="Ver código promocional"
      failure="No se pudo obtener el código promocional. Intenta de nuevo."
      isAsked={isAsked}
      onAsk={() => setIsAsked(true)}
      isLoading={isLoading}
      hasFailed={isError && !isFetching}
    >
      {data?.code && (
        <View style={styles.code}>
          <Text selectable style={styles.codeText}>
            {data.code}
          </Text>
        </View>
      )}
    </CodeBlock>
  )
}

export function QrBlock({ id }: { id: number }) {
  const [isAsked, setIsAsked] = useState(false)
  const { data, isLoading, isError, isFetching } = useClubBenefitQrPublic(id, isAsked)
  return (
    <CodeBlock
      label="Ver código QR"
      failure="No se pudo obtener el código QR. Intenta de nuevo."
      isAsked={isAsked}
      onAsk={() => setIsAsked(true)}
      isLoading={isLoading}
      hasFailed={isError && !isFetching}
      isDark
    >
      {data && <BenefitQrBox qrUrl={data.qrImageUrl} />}
    </CodeBlock>
  )
}

const BenefitQrBox = ({ qrUrl }: { qrUrl?: string }) => (
  <View style={styles.box}>
    {qrUrl && (
      <OptimizedImage
        source={qrUrl}
        contentFit="contain"
        accessible
        accessibilityLabel="Código QR del beneficio"
        style={styles.qr}
      />
    )}
  </View>
)

interface CodeBlockProps {
  label: string
  failure: string
  isAsked: boolean
  onAsk: () => void
  isLoading: boolean
  hasFailed: boolean
  isDark?: boolean
  /** The code, once it is there. */
  children: ReactNode
}

/** A button that a member's code takes the place of. */
function CodeBlock({ label, failure, isAsked, onAsk, isLoading, hasFailed, isDark, children }: CodeBlockProps) {
  const navigation = useNavigation<NavigationHandle>()
  const isMember = useUserTypeStore((state) => Boolean(state.usuario?.accessToken))

  if (isAsked && !isMember) {
    return (
      <View style={styles.box}>
        <Text style={styles.text}>Inicia sesión para ver tu código.</Text>
        <ClubButton label="Iniciar sesión" onPress={() => navigation.navigate('LoginScreen')} />
      </View>
    )
  }
  if (isLoading) return <ActivityIndicator size="large" color={colors.clubMain} aria-label="Cargando" />
  if (isAsked && children) return children
  if (isAsked && hasFailed) {
    return (
      <View style={styles.box}>
        <Text role="alert" style={styles.text}>
          {failure}
        </Text>
      </View>
    )
  }
  return <ClubButton label={label} isDark={isDark} onPress={onAsk} />
}

const styles = StyleSheet.create({
  code: {
    alignItems: 'center',
    padding: SPACING.md,
    borderWidth: 2,
    borderStyle: 'dashed',
    borderColor: colors.clubMain,
    borderRadius: RADIUS.md,
    backgroundColor: colors.white,
  },
  codeText: {
    color: colors.clubMain,
    fontFamily: FONT_FAMILY.bold,
    fontSize: FONT_SIZE.xxl,
    letterSpacing: CLUB_LAYOUT.codeLetterSpacing,
    textAlign: 'center',
  },
  box: {
    minHeight: 48,
    gap: SPACING.sm,
    padding: SPACING.md,
    borderRadius: RADIUS.md,
    backgroundColor: colors.lightBlue,
  },
  text: { color: colors.negroSuave, fontFamily: FONT_FAMILY.regular, fontSize: FONT_SIZE.sm, textAlign: 'center' },
  qr: { width: CLUB_LAYOUT.qrCodeSize, height: CLUB_LAYOUT.qrCodeSize, alignSelf: 'center' },
})
