import { Fragment, type ReactNode } from 'react'
import { PixelRatio, Pressable, ScrollView, StyleSheet, Text, View, type TextStyle } from 'react-native'
import { LinkText } from '@/platform/link'
import { processUrlForNavigation } from '@/presentation/navigation/specialNavigationHandlers'
import { BORDER_WIDTH, SPACING } from '@/presentation/theme/layoutTokens'
import { entryOf } from '@/shared/utils/read'
import { HtmlImage, pictureWidth } from './HtmlImage'
import { layTable } from './layTable'
import { findAll, parseHtml, textOf, type HtmlElement, type HtmlNode } from './parseHtml'

/** Text and spacing by tag. `body` is the whole text's; its side padding keeps words, not embeds, off the edges. */
export type TagStyles = Record<string, TextStyle>

interface HtmlProps {
  html: string
  /** Points across, side padding included. */
  contentWidth: number
  tagStyles: TagStyles
  onLinkPress: (href: string) => void
  /** Draws an element in its own way, or answers nothing to leave it as it is. */
  renderElement?: (element: HtmlElement) => ReactNode
  linkHint?: string
  /** What a screen reader says in place of a link's words. */
  labelLink?: (href: string, words: string) => string | undefined
  imageLabel?: string
}

/** Where a piece stands: the text style in force, and the room at its sides. */
interface Place {
  text: TextStyle
  left: number
  right: number
  width: number
}

/** Tags that look like another one where they have no style of their own. */
const LOOKS_LIKE: Record<string, string> = { strong: 'b', th: 'b', dt: 'b', h5: 'b', h6: 'b' }

const LOOKS: TagStyles = {
  i: { fontStyle: 'italic' },
  em: { fontStyle: 'italic' },
  cite: { fontStyle: 'italic' },
  u: { textDecorationLine: 'underline' },
  s: { textDecorationLine: 'line-through' },
  del: { textDecorationLine: 'line-through' },
  center: { textAlign: 'center' },
  h5: { marginTop: SPACING.xs, marginBottom: SPACING.xs },
  h6: { marginTop: SPACING.xs, marginBottom: SPACING.xs },
  figure: { marginTop: SPACING.xs, marginBottom: SPACING.sm },
  figcaption: { marginTop: SPACING.xsLg },
  hr: { marginTop: SPACING.sm, marginBottom: SPACING.sm },
  table: { marginTop: SPACING.xs, marginBottom: SPACING.md },
  blockquote: { marginTop: SPACING.xs, marginBottom: SPACING.sm },
  dd: { marginBottom: SPACING.xs },
  tr: { marginBottom: SPACING.sm },
  td: { marginBottom: SPACING.sm },
}

/** Size against the text around. */
const SIZES: Record<string, number> = {
  h5: 0.85,
  h6: 0.85,
  small: 0.85,
  sub: 0.7,
  sup: 0.7,
  figcaption: 0.75,
}
const TABLE_SIZE = 0.75

const MARKER_GAP = SPACING.xs

function scale({ fontSize, lineHeight }: TextStyle, factor = 1): TextStyle {
  return factor === 1
    ? {}
    : { ...(fontSize && { fontSize: fontSize * factor }), ...(lineHeight && { lineHeight: lineHeight * factor }) }
}

/** Draws a piece of HTML with the phone's own texts and pictures. Nothing in it can run. */
export function Html(props: HtmlProps) {
  const { paddingLeft, paddingRight, marginTop, ...text } = props.tagStyles.body ?? {}
  const left = Number(paddingLeft ?? 0)
  const right = Number(paddingRight ?? 0)
  const place = { text, left, right, width: props.contentWidth - left - right }
  return <>{drawContent(parseHtml(props.html), place, props, { marginTop })}</>
}

function styleOf({ tag, attributes }: HtmlElement, { tagStyles }: HtmlProps): TextStyle {
  // An anchor only names its place.
  if (tag === 'a' && !attributes.href) return {}
  return { ...entryOf(LOOKS, tag), ...(entryOf(tagStyles, tag) ?? tagStyles[entryOf(LOOKS_LIKE, tag) ?? '']) }
}

/** What an element holds: its blocks, or its words as one text. */
function drawContent(element: HtmlElement, place: Place, props: HtmlProps, spacing?: TextStyle): ReactNode {
  if (!element.isContainer) return drawText(element, place, props, spacing)
  let below = Number(spacing?.marginTop ?? 0)
  const last = element.children.length - 1
  return element.children.map((child, i) => {
    const block = child as HtmlElement
    const { marginTop, marginBottom, ...style } = styleOf(block, props)
    // Between two blocks stands the larger of their spaces; at the ends, what stands around decides.
    const above = i === 0 ? below : Math.max(below, Number(marginTop ?? 0))
    below = Number(marginBottom ?? 0)
    const space = { marginTop: above, marginBottom: i === last ? spacing?.marginBottom : undefined }
    const text = { ...place.text, ...scale(place.text, entryOf(SIZES, block.tag)), ...style }
    return <Fragment key={i}>{drawBlock(block, { ...place, text }, props, space)}</Fragment>
  })
}

function drawText(element: HtmlElement, { text, left, right }: Place, props: HtmlProps, spacing?: TextStyle) {
  if (!textOf(element)) return null
  const [, level] = /^h([1-6])$/.exec(element.tag) ?? []
  const semantics = level
    ? ({ role: 'heading', 'aria-level': Number(level) } as object)
    : { accessibilityRole: 'text' as const }
  return (
    <Text
      {...semantics}
      // Or TalkBack reads only the label of the box around.
      accessible
      selectable={false}
      style={[text, { marginLeft: left, marginRight: right }, spacing]}
    >
      {drawWords(element.children, text, props)}
    </Text>
  )
}

const RAISED = new Map([...'0123456789oa'].map((letter, i) => [letter, '⁰¹²³⁴⁵⁶⁷⁸⁹ºª'[i]!]))

/** A phone's text raises no letters, and "10⁶" must not read "106", nor "1º" "1o". */
const raise = (letters: string) => letters.replace(/./g, (letter) => RAISED.get(letter)!)

const drawWords = (nodes: HtmlNode[], text: TextStyle, props: HtmlProps): ReactNode =>
  nodes.map((node, i) => {
    if (typeof node === 'string') return node
    const [first, more] = node.children
    // A link in it stays one.
    if (node.tag === 'sup' && !more && typeof first === 'string' && /^[\doa]+$/.test(first)) return raise(first)
    const style = { ...scale(text, entryOf(SIZES, node.tag)), ...styleOf(node, props) }
    const words = drawWords(node.children, { ...text, ...style }, props)
    const { href } = node.attributes
    if (node.tag !== 'a' || !href) {
      return (
        <Text key={i} style={style}>
          {words}
        </Text>
      )
    }
    return (
      <LinkText
        key={i}
        href={webAddress(href)}
        accessibilityHint={props.linkHint}
        accessibilityLabel={props.labelLink?.(href, textOf(node))}
        onPress={() => props.onLinkPress(href)}
        style={style}
      >
        {words}
      </LinkText>
    )
  })

/** Only pages: a browser would run a "javascript:" link. */
function webAddress(href: string) {
  const address = processUrlForNavigation(href)
  return /^https?:/i.test(address) ? address : undefined
}

function drawBlock(block: HtmlElement, place: Place, props: HtmlProps, spacing: TextStyle): ReactNode {
  const own = props.renderElement?.(block)
  if (own !== undefined) return <View style={spacing}>{own}</View>

  const sides = { marginLeft: place.left, marginRight: place.right }
  const inside = { ...place, left: 0, right: 0 }
  switch (block.tag) {
    case 'img':
      return (
        <View style={[sides, spacing]}>
          <HtmlImage element={block} label={props.imageLabel} width={place.width} />
        </View>
      )
    case 'hr':
      return <View style={[styles.rule, { backgroundColor: place.text.color }, sides, spacing]} />
    case 'a': {
      const { href } = block.attributes
      if (!href) break
      return (
        <Pressable accessibilityRole="link" onPress={() => props.onLinkPress(href)} style={spacing}>
          {drawContent(block, place, props)}
        </Pressable>
      )
    }
    case 'blockquote':
      return (
        <View style={[styles.quote, { borderLeftColor: props.tagStyles.a?.color ?? place.text.color }, sides, spacing]}>
          {drawContent(block, { ...inside, width: place.width - SPACING.md }, props)}
        </View>
      )
    case 'ul':
    case 'ol':
      return <View style={[sides, spacing]}>{drawItems(block, inside, props)}</View>
    case 'table': {
      if (isLayout(block)) break
      const text = { ...place.text, ...scale(place.text, TABLE_SIZE) }
      return <View style={[sides, spacing]}>{drawTable(block, { ...inside, text }, props)}</View>
    }
  }
  return drawContent(block, place, props, spacing)
}

function drawItems(list: HtmlElement, place: Place, props: HtmlProps) {
  const { paddingLeft, ...text } = place.text
  const items = list.children.filter((child): child is HtmlElement => typeof child !== 'string')
  const first = parseInt(list.attributes.start ?? '1', 10) || 1
  const markerOf = (i: number) => (list.tag === 'ol' ? `${first + i}.` : '•')
  const longest = markerOf(items.length - 1).length
  const column = Math.max(Number(paddingLeft ?? 0), longest * 0.6 * (text.fontSize ?? 16) + MARKER_GAP)

  return items.map((item, i) => {
    const { marginBottom, ...style } = styleOf(item, props)
    const own = { ...text, ...style }
    return (
      <View key={i} style={[styles.row, i < items.length - 1 && { marginBottom }]}>
        <Text style={[own, { width: column }]}>{markerOf(i)}</Text>
        <View style={styles.rest}>
          {drawContent(item, { ...place, text: own, width: place.width - column }, props)}
        </View>
      </View>
    )
  })
}

/** Tables, frames, and posts that come as quotations. */
const WIDE = ['table', 'iframe', 'blockquote']
/** In letters; what is longer is a text beside its picture. */
const LONGEST_CAPTION = 100

/** Whether a table holds no figures, but places side by side what a phone has room for only one below the other. */
const isLayout = (table: HtmlElement) =>
  WIDE.some((tag) => findAll(table, tag).length > 0) ||
  findAll(table, 'tr').some((row) => findAll(row, 'img').length > 0 && textOf(row).length > LONGEST_CAPTION)

const MIN_CELL_WIDTH = 56
/** Longer words, such as addresses, may be broken. */
const LONGEST_WORD = 16

/** A column is as wide as its longest word or its pictures, and a table too wide for the text scrolls by itself. */
function drawTable(table: HtmlElement, place: Place, props: HtmlProps) {
  const letter = 0.58 * PixelRatio.getFontScale() * (place.text.fontSize ?? 16)
  const rows = layTable(table)
  const evenWidth = place.width / Math.max(...rows.map((places) => places.length))
  const widthOf = (cell: HtmlElement) => {
    const longest = Math.max(
      ...textOf(cell)
        .split(/\s+/)
        .map((word) => word.length),
    )
    const pictures = findAll(cell, 'img').map((picture) => pictureWidth(picture, evenWidth - SPACING.xs))
    return Math.max(Math.min(longest, LONGEST_WORD) * letter, ...pictures) + SPACING.xs
  }
  const widths: number[] = []
  for (const { cell, start, end } of rows.flat()) {
    if (cell && end - start === 1) widths[start] = Math.max(widths[start] ?? MIN_CELL_WIDTH, widthOf(cell))
  }
  const sum = (numbers: number[]) => numbers.reduce((total, width) => total + width, 0)
  const whole = Math.max(place.width, sum(widths))
  return (
    <>
      {table.children.map((child, i) => {
        const isCaption = typeof child !== 'string' && child.tag !== 'tr' && !findAll(child, 'tr').length
        return isCaption && <Fragment key={i}>{drawContent(child, place, props, styles.caption)}</Fragment>
      })}
      <ScrollView horizontal>
        <View style={{ width: whole }}>
          {rows.map((places, i) => {
            const shares = places.map(({ start, end }) => sum(widths.slice(start, end)) || 1)
            return (
              <View key={i} style={[styles.row, styles.tableRow, { borderColor: place.text.color }]}>
                {places.map(({ cell, start }, j) => (
                  <View key={start} style={[styles.cell, { flex: shares[j] }]}>
                    {cell && drawCell(cell, { ...place, width: (whole * shares[j]!) / sum(shares) }, props)}
                  </View>
                ))}
              </View>
            )
          })}
        </View>
      </ScrollView>
    </>
  )
}

function drawCell(cell: HtmlElement, place: Place, props: HtmlProps) {
  const { marginBottom: _, ...style } = styleOf(cell, props)
  return drawContent(cell, { ...place, text: { ...place.text, ...style }, width: place.width - SPACING.xs }, props)
}

const styles = StyleSheet.create({
  rule: { height: BORDER_WIDTH.thin, opacity: 0.3 },
  quote: { paddingLeft: SPACING.md, borderLeftWidth: 3 },
  row: { flexDirection: 'row' },
  rest: { flex: 1 },
  caption: { marginBottom: SPACING.xs },
  tableRow: { borderBottomWidth: StyleSheet.hairlineWidth },
  cell: { paddingVertical: SPACING.xs, paddingRight: SPACING.xs },
})
