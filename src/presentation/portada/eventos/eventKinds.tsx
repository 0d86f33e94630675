import { StyleSheet, Text, type StyleProp, type TextStyle } from 'react-native'
import { colors } from '@/presentation/theme/colors'
import { FONT_FAMILY, FONT_SIZE, scaleFont, SPACING } from '@/presentation/theme/layoutTokens'
import { rememberLast } from '@/presentation/components/rememberLast'

const KINDS = [
  'CHARLAS',
  'CATAS',
  'PRESENTACIONES DE LIBROS',
  'WEBINARS',
  'MEET & GREETS',
  'MESAS REDONDAS',
  'FOROS',
  'PANELES',
  'EXPOS',
  'TEATRO',
  'GASTRONOMÍA',
  'VINOS',
  'PERIODISMO',
  'PREESTRENOS',
]

/** Fifty points a second. */
export const MS_PER_POINT = 20

/** The list twice over: when the first half has gone by, the second stands in its place. */
export const EventKinds = ({ style }: { style: StyleProp<TextStyle> }) =>
  [...KINDS, ...KINDS].map((kind, i) => (
    <Text key={i} numberOfLines={1} style={style}>
      {kind}
    </Text>
  ))

export const createAnimatedListStyles = rememberLast((width: number, multiplier: number) =>
  StyleSheet.create({
    band: {
      position: 'absolute',
      bottom: '65%',
      left: 0,
      right: 0,
      zIndex: 1,
      height: 50,
      overflow: 'hidden',
      backgroundColor: '#0064B4',
    },
    // Room enough for a row as long as its texts.
    run: { width: 10_000, height: '100%' },
    row: { height: '100%', flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start' },
    kind: {
      flexShrink: 0,
      marginHorizontal: SPACING.lg,
      color: colors.white,
      fontFamily: FONT_FAMILY.bold,
      fontSize: scaleFont(FONT_SIZE.xl, width) * multiplier,
    },
  }),
)
