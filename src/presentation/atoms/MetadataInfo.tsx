import { memo, useState } from 'react'
import {
  StyleSheet,
  Text,
  useWindowDimensions,
  View,
  type LayoutChangeEvent,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native'
import { featureFlags } from '@/shared/config/featureFlags'
import { isKestramo } from '@/shared/utils/isKestramo'
import { normalizeSection } from '@/shared/utils/normalizeSection'
import { parseFecha, type FechaParts } from '@/shared/utils/parseFecha'
import { ClockIcon } from '../icons/ClockIcon'
import { colors } from '../theme/colors'
import { FONT_FAMILY, METADATA, scaleFont } from '../theme/layoutTokens'
import { useLook, type Look } from '../theme/look'

interface MetadataInfoProps {
  /** A note's section, or a key of the clock's colours. */
  section?: string
  /** Only the first author is shown. */
  credits?: string[]
  displayDate?: string | Date
  style?: StyleProp<ViewStyle>
  styleText?: StyleProp<TextStyle>
  styleIcon?: StyleProp<ViewStyle>
  /** Shows the date before the time. */
  hide?: boolean
  /** Another look than that of the place. */
  variant?: string
  /** "carousel" or "list". */
  context?: string
  /** The short form of the front page's cartoons. */
  soloCartonesHome?: boolean
  relojColorOverride?: string
  contentRestriction?: string
  fontSizeMultiplier?: number
  /** The box keeps room for this many lines, so that cards line up; longer names take more. */
  containerLines?: number
  truncateText?: boolean
}

const CLOCK_COLORS = new Map<string | undefined, string>([
  ['minutoxminuto', colors.rojoMinuto],
  ['rojoMinuto', colors.rojoMinuto],
  ['cartonesHome', colors.white],
  ['primerCarruselHome', colors.white],
  ['Opinion', colors.white],
  ['Opinión', colors.white],
  ['principales', colors.azulTrevandal],
  ['videos', colors.azulTrevandal],
  ['carruselVideos', colors.azulTrevandal],
  ['kestramo', colors.kestramo],
  ['Kestramo', colors.kestramo],
])

/** Where a premium note's clock is gold whatever the caller asks. */
const GOLD_CLOCK_SECTIONS = new Set([undefined, 'Más Noticias', 'masNoticias'])
/** Where a premium note's author and time are gold. */
const GOLD_TEXT_SECTIONS = new Set([
  ...GOLD_CLOCK_SECTIONS,
  'mas noticias',
  'MasNoticias',
  'Más noticias',
  'más noticias',
])

type ClockProps = Pick<MetadataInfoProps, 'section' | 'context' | 'soloCartonesHome' | 'relojColorOverride'> & {
  look: Look
  isPremium: boolean
}

function getClockColor({ section, look, context, soloCartonesHome, relojColorOverride, isPremium }: ClockProps) {
  if (isPremium && GOLD_CLOCK_SECTIONS.has(section)) return colors.kestramo
  if (relojColorOverride) return relojColorOverride === 'gris50' ? colors.gris50 : relojColorOverride
  if (soloCartonesHome) return colors.white
  if (isPremium) return colors.kestramo
  if (context === 'carousel') return look.accent
  if (context === 'list') return colors.gris50
  return CLOCK_COLORS.get(section) ?? colors.gris50
}

/** Of "|", in fractions of the type size. */
const SEPARATOR_WIDTH = 0.25

const spokenDate = ({ day, month, year, hours, minutes }: FechaParts) =>
  `Publicado el ${day} de ${month} de ${year} a las ${hours}:${minutes}`

/** The small print under a headline: section, author, date and time. */
const MetadataInfo = memo(function MetadataInfo({
  section,
  credits,
  displayDate,
  style,
  styleText,
  styleIcon,
  hide = false,
  variant,
  context,
  soloCartonesHome = false,
  relojColorOverride,
  contentRestriction,
  fontSizeMultiplier = 1,
  containerLines = 2,
  truncateText = false,
}: MetadataInfoProps) {
  const { width } = useWindowDimensions()
  const fontSize = Math.round(scaleFont(METADATA.fontSize, width) * fontSizeMultiplier)
  const lineHeight = Math.round(fontSize * 1.3)
  const height = lineHeight * containerLines + METADATA.rowGap * (containerLines - 1)

  const look = useLook(variant)
  const isPremium = isKestramo(contentRestriction) || look.name === 'kestramo'
  const isGold = !soloCartonesHome && isPremium && GOLD_TEXT_SECTIONS.has(section)
  const clockColor = getClockColor({ section, look, context, soloCartonesHome, relojColorOverride, isPremium })

  const hasLabel = !soloCartonesHome && section && section !== 'rojoMinuto' && section !== 'primerCarruselHome'
  const label = hasLabel ? normalizeSection(section) : undefined
  const standIn = !soloCartonesHome && section === 'primerCarruselHome' ? 'Redacción' : undefined
  const author = credits?.length ? credits[0] : standIn
  const fecha = parseFecha(displayDate)
  // A date that cannot be read is left out.
  const hasDate = fecha.timestamp !== 0
  const showsDay = hasDate && (hide || soloCartonesHome)

  const text = [styles.text, { fontSize, lineHeight }, styleText]
  const goldenText = [text, isGold && styles.gold]
  const lines = truncateText ? ({ numberOfLines: 1, ellipsizeMode: 'tail' } as const) : undefined
  const pieces = [
    label && (
      <Text {...lines} style={[text, styles.label]}>
        {label}
      </Text>
    ),
    author && (
      <Text {...lines} style={[goldenText, styles.author]}>
        {author}
      </Text>
    ),
    showsDay && <Text style={text}>{`${fecha.day}/${fecha.month}/${fecha.year}`}</Text>,
    hasDate && (
      <>
        <View style={[styles.clock, styleIcon]}>
          <ClockIcon width={METADATA.iconSize} height={METADATA.iconSize} color={clockColor} />
        </View>
        <Text style={goldenText}>{`${fecha.hours}:${fecha.minutes}`}</Text>
      </>
    ),
  ].filter(Boolean)
  const columnGap = 2 * METADATA.columnGap + Math.round(fontSize * SEPARATOR_WIDTH)
  // A cartoon's row is centred, and has no edge at which the separator before a line would be cut off.
  const [tops, setTops] = useState<number[]>([])
  const measure = (i: number, { nativeEvent }: LayoutChangeEvent) =>
    setTops((known) => Object.assign([...known], { [i]: nativeEvent.layout.y }))
  const beginsLine = (i: number) => i === 0 || tops[i]! - tops[i - 1]! > lineHeight / 2

  const isSeparatorGold = !soloCartonesHome && look.name === 'kestramo'
  const separator = [text, isSeparatorGold && styles.gold, styles.separator, { width: columnGap }]

  const spoken = [label && `Sección: ${label}`, author && `Autor: ${author}`, hasDate && spokenDate(fecha)]
  const accessibility = !soloCartonesHome &&
    featureFlags.ENABLE_ACCESSIBILITY_FEATURES && {
      accessible: true,
      accessibilityLabel: spoken.filter(Boolean).join(', '),
    }

  return (
    <View {...accessibility} style={[styles.row, { minHeight: height, columnGap }, style]}>
      {pieces.map((piece, i) => (
        <View key={i} onLayout={soloCartonesHome ? (event) => measure(i, event) : undefined} style={styles.piece}>
          {/* In the room before its piece: where the row wraps, that lies outside and is cut off. */}
          {!beginsLine(i) && <Text style={separator}>|</Text>}
          {piece}
        </View>
      ))}
    </View>
  )
})

export default MetadataInfo

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    overflow: 'hidden',
    rowGap: METADATA.rowGap,
    marginTop: METADATA.marginTop,
    marginBottom: METADATA.marginBottom,
  },
  text: { fontFamily: FONT_FAMILY.medium, fontSize: METADATA.fontSize, lineHeight: METADATA.lineHeight },
  label: { textTransform: 'uppercase' },
  gold: { color: colors.kestramo },
  piece: { flexDirection: 'row', alignItems: 'center', maxWidth: '100%' },
  separator: { position: 'absolute', right: '100%', textAlign: 'center' },
  author: { flexShrink: 1 },
  clock: { marginRight: METADATA.iconMarginRight },
})
