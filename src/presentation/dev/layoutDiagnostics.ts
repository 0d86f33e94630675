import { useEffect, useMemo, useRef } from 'react'
import { StyleSheet, type LayoutChangeEvent, type StyleProp, type TextStyle, type ViewStyle } from 'react-native'
import { BREAKPOINTS, getDeviceCategory, isSmallTabletOrLarger, isTablet } from '@/presentation/theme/breakpoints'
import { log } from '@/shared/lib/log'

interface TextDescription {
  id: string
  source?: string
  style?: StyleProp<TextStyle>
  allowFontScaling?: boolean
  maxFontSizeMultiplier?: number
  adjustsFontSizeToFit?: boolean
  minimumFontScale?: number
  numberOfLines?: number
}

interface LayoutDiagnosticsInput {
  component: string
  dimensions: { width: number; height: number; scale: number; fontScale: number }
  appFontMultiplier: number
  appFontSize: string
  text?: TextDescription[]
  views?: { id: string; style?: StyleProp<ViewStyle> }[]
  metrics?: Record<string, unknown>
  notes?: string[]
}

const VIEW_PROPERTIES = [
  'width',
  'height',
  'minWidth',
  'maxWidth',
  'minHeight',
  'maxHeight',
  'padding',
  'paddingHorizontal',
  'paddingVertical',
  'margin',
  'marginRight',
  'marginBottom',
  'gap',
  'flex',
  'flexDirection',
  'flexShrink',
  'position',
  'bottom',
  'overflow',
] as const

const round = (value: number) => Math.round(value * 100) / 100
const widthClassOf = (width: number) =>
  width < 600 ? 'compact' : width < 840 ? 'medium' : width < 1200 ? 'expanded' : 'large'

export function describeViewStyle(id: string, style: StyleProp<ViewStyle>) {
  const flat = StyleSheet.flatten(style) ?? {}
  const set = VIEW_PROPERTIES.filter((name) => flat[name] !== undefined).map((name) => [name, flat[name]])
  return { id, ...(Object.fromEntries(set) as Partial<ViewStyle>) }
}

function describeText({ style, allowFontScaling = true, ...element }: TextDescription, fontScale: number) {
  const { fontSize, lineHeight } = StyleSheet.flatten(style) ?? {}
  const { maxFontSizeMultiplier, adjustsFontSizeToFit, minimumFontScale } = element
  const nativeMultiplier = allowFontScaling ? Math.min(fontScale, maxFontSizeMultiplier || Infinity) : 1
  const scaled = (size?: number) => (size === undefined ? undefined : round(size * nativeMultiplier))
  const nativeFontSizeEstimate = scaled(fontSize)
  return {
    ...element,
    fontSize,
    lineHeight,
    allowFontScaling,
    nativeMultiplier,
    nativeFontSizeEstimate,
    nativeLineHeightEstimate: scaled(lineHeight),
    ...(adjustsFontSizeToFit &&
      minimumFontScale &&
      nativeFontSizeEstimate && { minAdjustedFontSizeEstimate: round(nativeFontSizeEstimate * minimumFontScale) }),
  }
}

export function createLayoutSnapshot({
  component,
  dimensions,
  appFontMultiplier,
  appFontSize,
  text = [],
  views = [],
  metrics,
  notes = [],
}: LayoutDiagnosticsInput) {
  const { width, height, scale, fontScale } = dimensions
  const canonicalIsTablet = isTablet(width)
  const minDimensionIsTablet600 = Math.min(width, height) >= 600
  return {
    component,
    window: {
      width: round(width),
      height: round(height),
      scale: round(scale),
      fontScale: round(fontScale),
      windowWidthClass: widthClassOf(width),
    },
    responsive: {
      canonicalCategory: getDeviceCategory(width),
      canonicalIsTablet,
      canonicalIsSmallTabletOrLarger: isSmallTabletOrLarger(width),
      minDimensionIsTablet600,
      breakpointTabletMin: BREAKPOINTS.TABLET_MIN,
    },
    appText: { appFontSize, appFontMultiplier },
    riskFlags: {
      highFontScale: fontScale >= 1.3,
      extremeFontScale: fontScale >= 1.8,
      tabletClassifierMismatch: minDimensionIsTablet600 !== canonicalIsTablet,
      mediumWindowBelowTabletBreakpoint: width >= 600 && width < BREAKPOINTS.TABLET_MIN,
    },
    text: text.map((element) => describeText(element, fontScale)),
    views: views.map(({ id, style }) => describeViewStyle(id, style)),
    metrics,
    notes,
  }
}

/** What large text and odd windows do to a component, for its developer. */
export function useResponsiveLayoutDiagnostics(input: LayoutDiagnosticsInput) {
  const { component, dimensions, appFontMultiplier, appFontSize, text, views, metrics, notes } = input
  const { width, height, scale, fontScale } = dimensions
  const snapshot = useMemo(
    () =>
      createLayoutSnapshot({
        component,
        dimensions: { width, height, scale, fontScale },
        appFontMultiplier,
        appFontSize,
        text,
        views,
        metrics,
        notes,
      }),
    [component, width, height, scale, fontScale, appFontMultiplier, appFontSize, text, views, metrics, notes],
  )
  const seen = useRef(new Map<string, string>())

  useEffect(() => log.debug(`[LayoutDiag] ${component} snapshot`, snapshot), [component, snapshot])

  const logLayout = (slot: string, { nativeEvent }: LayoutChangeEvent) => {
    const { x, y, width: w, height: h } = nativeEvent.layout
    const layout = { x: round(x), y: round(y), width: round(w), height: round(h) }
    const key = JSON.stringify(layout)
    if (seen.current.get(slot) === key) return
    seen.current.set(slot, key)
    const { window, responsive, appText, riskFlags } = snapshot
    log.debug(`[LayoutDiag] ${component} onLayout`, { slot, layout, window, responsive, appText, riskFlags })
  }
  return { logLayout, snapshot }
}
