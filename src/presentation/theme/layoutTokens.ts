import { BREAKPOINTS } from './breakpoints'

export { USER_FONT_SIZE_MULTIPLIERS, USER_LINE_HEIGHT_MULTIPLIERS } from '@/shared/config/textSize'

// Sizes are in points, names that end in `Ms` in milliseconds, ratios and factors in fractions of the window.

export const SPACING = {
  xxxs: 3,
  xxs: 4,
  xxsLg: 6,
  xs: 8,
  xsLg: 10,
  sm: 12,
  smMd: 15,
  md: 16,
  lg: 20,
  xl: 24,
  xxl: 32,
  xxxl: 48,
} as const

/** For centred text that may be cut short: a browser hangs the ellipsis out of the last line, where it would be lost. */
export const ELLIPSIS_ROOM = { marginHorizontal: -SPACING.sm, paddingHorizontal: SPACING.sm } as const

/** Base sizes, for a window 375 points wide: `scaleFont` fits them to the reader's. */
export const FONT_SIZE = {
  xxs: 10,
  xs: 11,
  caption: 12,
  captionLg: 13,
  sm: 14,
  smLg: 15,
  md: 16,
  mdLg: 17,
  lg: 18,
  lgAlt: 19,
  xl: 20,
  xlAlt: 21,
  xlLg: 22,
  xxl: 24,
  xxxl: 28,
  display_xs: 30,
  display_sm: 32,
  display_md: 36,
} as const

export const LINE_HEIGHT = {
  caption: 16,
  captionLg: 17,
  tight: 18,
  normal: 20,
  relaxed: 21,
  subtitle: 22,
  heading: 24,
  headingMd: 26,
  headingLg: 28,
  display: 32,
} as const

/** The names under which `FontProvider` loads the faces. */
export const FONT_FAMILY = {
  regular: 'RedudavarAzov-Adazidi',
  medium: 'VorazazerUver-Izuvuz',
  bold: 'DuplicateSans-Bold',
  display: 'Ionic-Bold',
} as const

export const FONT_WEIGHT = { regular: '400', medium: '500', bold: '700' } as const

export const LETTER_SPACING = { tight: -0.5, uppercase: 0.5, wide: 0.8 } as const

export const RADIUS = { sm: 3, md: 6, lg: 8, xl: 12, toastNotification: 18, pill: 20, full: 9999 } as const

export const BORDER_WIDTH = { hairline: 0.8, thin: 1, medium: 1.5, thick: 2 } as const

export const SVG_STROKE = { thin: 1, light: 0.9, medium: 1.5, default: 1.8 } as const

export const OPACITY = { muted: 0.8, subtle: 0.7 } as const

/** The printed edition's reader. */
export const FLIPBOOK_LAYOUT = {
  thumbnailWidth: 50,
  thumbnailHeight: 70,
  overlayButtonSize: 44,
  buttonElevation: 5,
  overlayButtonTop: 60,
  controlIndicatorMinWidth: 80,
  controlIndicatorHeight: 36,
  controlsFadeDurationMs: 300,
  thumbnailTransitionMs: 100,
  controlsAutoHideDelayMs: 500,
  scrollEventThrottleNormal: 16,
  scrollEventThrottleZoomed: 1,
  viewabilityThreshold: 50,
  pageLoadTimeoutMs: 3000,
  scrollRetryDelayMs: 100,
  programmaticScrollGuardMs: 450,
  animatedScrollGuardMs: 400,
  thumbnailDebounceMs: 100,
  buttonActiveOpacity: 0.7,
  toggleHitSlopV: 10,
  toggleHitSlopH: 50,
  stripToggleButtonSize: 44,
  controlsAreaHeight: 60,
} as const

export const SHADOWS = {
  card: { elevation: 3 },
  header: { elevation: 4 },
  none: { elevation: 0 },
  toast: { elevation: 6 },
  overlay: { elevation: FLIPBOOK_LAYOUT.buttonElevation },
  bottomBar: { elevation: 8 },
} as const

/** What lies above what inside one screen or bar. Whatever stands over all of them is a `Layer`, and needs no number. */
export const Z_INDEX = {
  navOverlay: 10,
  strip: 100,
  contextMenuBackdrop: 999,
  contextMenu: 1000,
  overlayButton: 1001,
  header: 1100,
  sidebarBottomSection: 1200,
} as const

export const ICON_SIZE = { xxs: 14, xs: 16, sm: 18, md: 20, lg: 24, xl: 40, xxl: 50 } as const

export const IMAGE_SIZE = {
  flagXs: 20,
  flagSm: 22,
  flag: 24,
  flagMd: 28,
  flagLg: 32,
  flagXl: 36,
  flagHero: 44,
  flagHeroLg: 56,
} as const

/** Width over height. */
export const IMAGE_RATIOS = {
  hero: 16 / 9,
  card: 4 / 3,
  thumbnail: 1.5,
  square: 1,
  portrait: 2 / 3,
  panoramic: 7 / 3,
  cardGradientOverlayRatio: 0.1,
} as const

export const LAYOUT_HEIGHTS = {
  header: 50,
  headerNote: 44,
  searchInput: 56,
  navbarBottom: 56,
  adTopOffset: 50,
  keyboardAvoidingOffset: 64,
  videoPlayer: 200,
  closeButtonTopOffset: 40,
} as const

export const SCREEN_SPACING = {
  screenBottom: 80,
  screenBottomLarge: 100,
  screenBottomCompact: 50,
  topBannerHeight: 100,
  headerNoteHeight: 44,
  portadaTopPadding: 6,
  sectionTopSpacing: 12,
  sectionHorizontalPaddingRatio: 0.06,
  sectionBottomPaddingRatio: 0.04,
  sectionTopPaddingRatio: 0.1,
} as const

export const AD_SPACING = { minGap: 8, noAdPadding: 0, bannerVerticalPadding: 12 } as const

export const TOUCH_TARGET = { min: 44 } as const

export const COMPONENT_SIZES = { toastMinWidth: 220, modalMaxWidthTablet: 480 } as const

export const UI_CHROME = { navBackSpacer: 60 } as const

export const CARD_WIDTH_RATIO = 0.85

export const CAROUSEL = { decelerationRate: 'fast', snapAlignment: 'center', gap: 12, containerPadding: 16 } as const

export const HERO_LAYOUT = {
  heightFactor: 0.8,
  paddingTopFactor: 0.08,
  paddingHFactor: 0.08,
  headlineWidthFactor: 0.8,
  summaryMarginFactor: 0.04,
} as const

export const TEXT_CONTAINMENT = {
  containerBase: { overflow: 'hidden' },
  titleMaxRatio: 0.45,
  subtitleMaxRatio: 0.25,
  numberOfLines: { titleLarge: 4, titleStandard: 3, subtitle: 3, metadata: 1 },
  cardTitleWidthPercent: '80%',
  vizozodCoverageRatio: 0.65,
} as const

export const METADATA = {
  fontSize: 18,
  lineHeight: 21,
  columnGap: 8,
  rowGap: 3,
  /** Room for two lines. */
  get containerHeight(): number {
    return this.lineHeight * 2 + this.rowGap
  },
  marginTop: 6,
  marginBottom: 8,
  iconSize: 14,
  iconMarginRight: 6,
} as const

export const LOADING_LAYOUT = { logoSize: 100, restrictedLogoWidth: 150, restrictedLogoHeight: 100 } as const

export const APP_UPDATE_MODAL = { logoWidthRatio: 0.56, logoMaxWidth: 220, logoHeight: 28 } as const

export const TIMING = {
  autoHideDelayMs: 3000,
  menuShowMs: 200,
  menuHideMs: 150,
  sidebarGestureSuppressMs: 500,
} as const

export const SPRING = { menuOpen: { damping: 15, stiffness: 200 } } as const

export const SIDEBAR_FEATURE_CAROUSEL = {
  cardWidthRatio: 0.84,
  cardMinWidth: 236,
  cardMaxWidth: 286,
  cardHeight: 96,
  iconBoxSize: 54,
  iconSize: ICON_SIZE.lg,
  logoIconSize: 42,
  wideIconWidth: 42,
  wideIconHeight: 26,
} as const

export const PODCAST_PLAYER_LAYOUT = {
  albumArtCompact: 140,
  albumArtStandard: 190,
  albumArtRadiusCompact: 70,
  albumArtRadiusStandard: 95,
} as const

export const TABLE_COL = { sm: 28, md: 36, calendarRight: 64, scorePair: 80 } as const

export const CHIP_WIDTH = { posBtn: { phone: 38, tablet: 46 }, groupChip: { phone: 36, tablet: 44 } } as const

export const QUINIELA_UI = { groupLabel: 64, poolBtn: 70 } as const

export const MIN_ROW_HEIGHT = { matchCard: 52 } as const

export const PODIUM_STEP = {
  firstTablet: 120,
  first: 90,
  secondTablet: 90,
  second: 70,
  thirdTablet: 70,
  third: 55,
} as const

/** The members' club and its membership card. */
export const CLUB_LAYOUT = {
  heroCardHeight: 190,
  detailHeroHeight: 240,
  pillVerticalPadding: SPACING.xxsLg,
  sectionLetterSpacing: 0.6,
  labelLetterSpacing: 0.5,
  codeLetterSpacing: 2,
  logoWidth: 80,
  logoHeight: 48,
  logoSize: 100,
  avatarSize: 32,
  stickyAvatarSize: 44,
  usernameMaxWidth: 80,
  catCircleSize: 56,
  catImageSize: 40,
  catFallbackSize: 24,
  badgeMaxWidth: 110,
  backButtonSize: 28,
  qrCodeSize: 200,
  promoLogoSize: 64,
  cardIconSize: 44,
  compactCardWidth: 164,
  detailLogoWidth: 96,
  detailLogoHeight: 57,
  cardLogoWidth: 130,
  cardLogoHeight: 77,
  cardAspectRatio: 0.72,
  cardNameLetterSpacing: 1,
  cardNumberLetterSpacing: 3,
  cardQrSize: 140,
  cardMaxWidth: 420,
  cardMaxWidthTablet: 560,
  cardBorderRadius: 20,
  cardNarrowThreshold: 300,
  cardLogoSvgRatio: 203 / 341,
  cardNumberChars: 22,
  cardNumberCharWidthFactor: 0.6,
  cardLogoWidthRatio: 0.4,
  cardQrSizeRatio: 0.43,
  cardScreenRatio: 0.9,
  cardLogoWidthRatioTablet: 0.35,
  cardQrSizeRatioTablet: 0.33,
  cardScreenRatioTablet: 0.8,
  backIconSize: 16,
  socialIconSize: 20,
  profileAvatarSize: 110,
  inputMinWidth: 80,
  numCatCols: 4,
  phoneDefaultWidth: 375,
  cardActiveOpacity: 0.9,
  couponActiveOpacity: 0.85,
} as const

// What follows the window.

export const FONT_SCALE_CONFIG = {
  /** The width the screens were drawn for. */
  refMinWidth: 375,
  refSmallWidth: 320,
  refMaxWidth: BREAKPOINTS.TABLET_MIN,
  scaleMin: 0.85,
  scaleMax: 1.45,
} as const

export const SCREEN_HEIGHT_BREAKPOINTS = { compact: 700, standard: 850, tablet: 1000 } as const

export const NAVBAR_BOTTOM_HEIGHTS = { compact: 48, standard: 56, large: 62, tablet: 68 } as const

export const SCREEN_BREAKPOINTS = {
  small: 360,
  medium: 414,
  tablet: BREAKPOINTS.TABLET_MIN,
  tabletLarge: BREAKPOINTS.LARGE_TABLET_MIN,
} as const

export const SIDEBAR_WIDTH = { phone: 0.85, tablet: 0.65 } as const

export const AVATAR_SIZES = {
  opinionAuthors: { small: 68, medium: 72, large: 76, tablet: 88 },
  voices: { small: 80, medium: 90, large: 96, tablet: 112 },
} as const

export const NEWS_CARD_IMAGE = {
  small: { width: 100, height: 100 },
  medium: { width: 120, height: 120 },
  tablet: { width: 150, height: 150 },
  tabletLarge: { width: 180, height: 180 },
} as const

/** A type size for the window's width: the base size at 375 points, larger on tablets, smaller on very narrow phones. */
export function scaleFont(
  size: number,
  width: number,
  minFactor: number = FONT_SCALE_CONFIG.scaleMin,
  maxFactor: number = FONT_SCALE_CONFIG.scaleMax,
): number {
  const { refMinWidth, refSmallWidth, refMaxWidth } = FONT_SCALE_CONFIG
  const factor =
    width >= refMinWidth
      ? 1 + Math.min((width - refMinWidth) / (refMaxWidth - refMinWidth), 1) * (maxFactor - 1)
      : 1 - Math.min((refMinWidth - width) / (refMinWidth - refSmallWidth), 1) * (1 - minFactor)
  return Math.round(size * factor)
}

export function scaleFontPair(fontSize: number, lineHeight: number, width: number) {
  return { fontSize: scaleFont(fontSize, width), lineHeight: scaleFont(lineHeight, width) }
}

export function getNavbarBottomHeight(windowHeight: number): number {
  if (windowHeight >= SCREEN_HEIGHT_BREAKPOINTS.tablet) return NAVBAR_BOTTOM_HEIGHTS.tablet
  if (windowHeight >= SCREEN_HEIGHT_BREAKPOINTS.standard) return NAVBAR_BOTTOM_HEIGHTS.large
  if (windowHeight >= SCREEN_HEIGHT_BREAKPOINTS.compact) return NAVBAR_BOTTOM_HEIGHTS.standard
  return NAVBAR_BOTTOM_HEIGHTS.compact
}

export function getSidebarWidth(width: number): number {
  return width * (width >= SCREEN_BREAKPOINTS.tablet ? SIDEBAR_WIDTH.tablet : SIDEBAR_WIDTH.phone)
}

export function getAvatarSize(width: number, kind: keyof typeof AVATAR_SIZES): number {
  const sizes = AVATAR_SIZES[kind]
  if (width >= SCREEN_BREAKPOINTS.tablet) return sizes.tablet
  if (width >= SCREEN_BREAKPOINTS.medium) return sizes.large
  if (width >= SCREEN_BREAKPOINTS.small) return sizes.medium
  return sizes.small
}

export function getNewsCardImageSize(width: number): { width: number; height: number } {
  if (width >= SCREEN_BREAKPOINTS.tabletLarge) return NEWS_CARD_IMAGE.tabletLarge
  if (width >= SCREEN_BREAKPOINTS.tablet) return NEWS_CARD_IMAGE.tablet
  if (width >= SCREEN_BREAKPOINTS.medium) return NEWS_CARD_IMAGE.medium
  return NEWS_CARD_IMAGE.small
}
