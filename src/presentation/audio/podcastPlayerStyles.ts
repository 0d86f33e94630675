import { StyleSheet, useWindowDimensions } from 'react-native'
import { selectFontSizeMultiplier, useFontSizeStore } from '@/application/nota/useFontSizeStore'
import { rememberLast } from '@/presentation/components/rememberLast'
import { colors } from '@/presentation/theme/colors'
import {
  BORDER_WIDTH,
  ELLIPSIS_ROOM,
  FONT_FAMILY,
  FONT_SIZE,
  PODCAST_PLAYER_LAYOUT,
  RADIUS,
  SCREEN_HEIGHT_BREAKPOINTS,
  SPACING,
} from '@/presentation/theme/layoutTokens'
import { createType } from '@/presentation/theme/useType'

/** A control's height, and its width at least. */
const CONTROL = 48
const PLAY = 80
/** Above the picture. */
export const PLAYER_TOP_SPACE = SPACING.md

export const createPodcastPlayerStyles = rememberLast((width: number, multiplier: number = 1, height: number = 812) => {
  const type = createType(width, multiplier)
  const { albumArtCompact, albumArtStandard } = PODCAST_PLAYER_LAYOUT
  const isLow = height < SCREEN_HEIGHT_BREAKPOINTS.compact
  const albumArt = isLow ? albumArtCompact : albumArtStandard
  const hasRoom = height >= SCREEN_HEIGHT_BREAKPOINTS.tablet
  const column = { width: '100%', maxWidth: 560, alignSelf: 'center', paddingHorizontal: SPACING.lg } as const
  const text = { fontFamily: FONT_FAMILY.medium, color: colors.white } as const

  const sheet = StyleSheet.create({
    player: { flex: 1 },
    scroll: { flex: 1, minHeight: CONTROL },
    content: { ...column, flexGrow: 1 },
    // The round picture leaves both corners free.
    header: {
      flexDirection: 'row',
      justifyContent: 'space-between',
      marginHorizontal: -SPACING.sm,
      marginBottom: PLAYER_TOP_SPACE - CONTROL,
      pointerEvents: 'box-none',
    },
    about: { flexGrow: 1, justifyContent: 'center', pointerEvents: 'box-none' },
    albumArtFrame: { alignSelf: 'center' },
    albumArtCenter: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
    albumArt: { overflow: 'hidden', backgroundColor: colors.overlayWhite20 },
    placeholder: { flex: 1, alignItems: 'center', justifyContent: 'center' },
    placeholderLetter: {
      position: 'absolute',
      right: '22%',
      bottom: '14%',
      fontFamily: FONT_FAMILY.display,
      color: colors.white,
    },
    texts: { alignItems: 'center', gap: SPACING.xxs, paddingTop: SPACING.sm },
    title: {
      ...type(isLow ? FONT_SIZE.lg : FONT_SIZE.xlLg, 1.25),
      fontFamily: FONT_FAMILY.display,
      color: colors.white,
      textAlign: 'center',
      ...ELLIPSIS_ROOM,
      // The last line's descenders reach below it, and would be cut off.
      paddingBottom: SPACING.xxs,
    },
    subtitle: { ...text, ...type(FONT_SIZE.md), textAlign: 'center' },
    position: { ...text, ...type(FONT_SIZE.sm), textAlign: 'center' },

    foot: {
      ...column,
      gap: hasRoom ? SPACING.xl : SPACING.xxs,
      paddingBottom: hasRoom ? SPACING.xxl : SPACING.xs,
    },
    controls: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
    control: {
      minWidth: CONTROL,
      height: CONTROL,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: CONTROL / 2,
    },
    on: { backgroundColor: colors.overlayWhite20 },
    disabled: { opacity: 0.3 },
    pressed: { opacity: 0.6 },
    speed: { ...type(FONT_SIZE.sm), fontFamily: FONT_FAMILY.bold, color: colors.white },
    play: {
      width: PLAY,
      height: PLAY,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: PLAY / 2,
      backgroundColor: colors.overlayWhite20,
    },
    // The strip is as high as a finger needs, far more than what it shows.
    times: { flexDirection: 'row', justifyContent: 'space-between', marginTop: -SPACING.sm, pointerEvents: 'none' },
    time: { ...text, ...type(FONT_SIZE.sm), fontVariant: ['tabular-nums'] },

    panel: {
      flex: 1,
      borderTopLeftRadius: RADIUS.pill,
      borderTopRightRadius: RADIUS.pill,
      backgroundColor: colors.white,
      overflow: 'hidden',
    },
    panelHeader: {
      flexDirection: 'row',
      alignItems: 'center',
      paddingLeft: SPACING.lg,
      borderBottomWidth: BORDER_WIDTH.thin,
      borderBottomColor: colors.borderSutil,
    },
    panelTitle: { ...type(FONT_SIZE.lg), flex: 1, fontFamily: FONT_FAMILY.bold, color: colors.textPrimary },
    panelClose: { width: 56, height: 56, alignItems: 'center', justifyContent: 'center' },
    row: {
      minHeight: 64,
      flexDirection: 'row',
      alignItems: 'center',
      gap: SPACING.sm,
      paddingVertical: SPACING.sm,
      paddingHorizontal: SPACING.lg,
      borderBottomWidth: BORDER_WIDTH.thin,
      borderBottomColor: colors.gris05,
    },
    currentRow: { backgroundColor: colors.lightBlue },
    rowTexts: { flex: 1, gap: SPACING.xxs },
    rowTitle: { ...type(FONT_SIZE.md), fontFamily: FONT_FAMILY.medium, color: colors.textPrimary },
    currentTitle: { color: colors.azulTrevandal },
    rowSubtitle: { ...type(FONT_SIZE.sm), fontFamily: FONT_FAMILY.regular, color: colors.gris60 },
  })
  return { ...sheet, albumArtSize: albumArt }
})

/** The sheet for the reader's window and text size. */
export function usePodcastPlayerStyles() {
  const { width, height } = useWindowDimensions()
  return createPodcastPlayerStyles(width, useFontSizeStore(selectFontSizeMultiplier), height)
}
