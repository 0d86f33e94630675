import { StyleSheet, Text, View } from 'react-native'
import { colors } from '@/presentation/theme/colors'
import { FONT_FAMILY, FONT_SIZE, SPACING } from '@/presentation/theme/layoutTokens'
import { LiveDot } from './LiveDot'
import { entryOf } from '@/shared/utils/read'

interface MatchStatusBadgeProps {
  status: string
  /** Minutes played. */
  elapsed?: number | null
  /** The kickoff as the reader sees it. */
  localTime?: string
}

const IN_PLAY = ['1H', '2H', 'ET', 'P']

const FINAL: Record<string, string> = { FT: 'Final', AET: 'Final (P.E.)', PEN: 'Final (Pen)' }

const NOTICES: Record<string, string> = {
  HT: 'Medio Tiempo',
  PST: 'Pospuesto',
  CANC: 'Cancelado',
  ABD: 'Cancelado',
  AWD: 'Resultado administrativo',
  WO: 'Walkover',
}

export function MatchStatusBadge({ status, elapsed, localTime }: MatchStatusBadgeProps) {
  if (IN_PLAY.includes(status)) {
    return (
      <View style={styles.row}>
        <LiveDot />
        <Text maxFontSizeMultiplier={1.4} style={styles.live}>
          EN VIVO
        </Text>
        {typeof elapsed === 'number' && (
          <Text maxFontSizeMultiplier={1.4} style={styles.minute}>
            {elapsed}&apos;
          </Text>
        )}
      </View>
    )
  }
  const isFinal = Object.hasOwn(FINAL, status)
  const notice = entryOf(FINAL, status) ?? entryOf(NOTICES, status)
  const style = isFinal ? styles.final : notice ? styles.notice : styles.time
  return (
    <Text maxFontSizeMultiplier={1.4} style={style}>
      {notice ?? localTime ?? '--:--'}
    </Text>
  )
}

const caption = { fontSize: FONT_SIZE.caption } as const

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  live: { ...caption, color: colors.rojoMinuto, fontFamily: FONT_FAMILY.bold },
  minute: { ...caption, marginLeft: SPACING.xxs, color: colors.gris60, fontFamily: FONT_FAMILY.regular },
  final: { ...caption, color: colors.gris80, fontFamily: FONT_FAMILY.bold, textAlign: 'center' },
  notice: { ...caption, color: colors.gris60, fontFamily: FONT_FAMILY.regular, textAlign: 'center' },
  time: { color: colors.gris80, fontFamily: FONT_FAMILY.medium, fontSize: FONT_SIZE.sm, textAlign: 'center' },
})
