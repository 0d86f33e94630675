import { StyleSheet } from 'react-native'
import { colors } from '@/presentation/theme/colors'
import {
  BORDER_WIDTH,
  FONT_FAMILY,
  FONT_SIZE,
  getSidebarWidth,
  LAYOUT_HEIGHTS,
  SPACING,
  Z_INDEX,
} from '@/presentation/theme/layoutTokens'

const AVATAR = 60
const raised = { boxShadow: `0 2px 5px ${colors.overlayDark.replace('0.6', '0.15')}` }

export function createSidebarStyles(windowWidth: number) {
  const width = getSidebarWidth(windowWidth)
  const text = { color: colors.black, fontSize: FONT_SIZE.lg }

  return StyleSheet.create({
    layer: StyleSheet.absoluteFill,
    hidden: { display: 'none' },
    overlay: { ...StyleSheet.absoluteFill, backgroundColor: colors.overlayDarkStrong },
    // The phone's own bars keep their white ground.
    topStrip: { position: 'absolute', top: 0, left: 0, right: 0, backgroundColor: colors.white },
    bottomStrip: { position: 'absolute', bottom: 0, left: 0, right: 0, backgroundColor: colors.white },
    panel: {
      position: 'absolute',
      top: 0,
      bottom: 0,
      left: 0,
      width,
      backgroundColor: colors.white,
      overflow: 'hidden',
      outlineWidth: 0,
      // A mouse that drags across the panel swipes it.
      userSelect: 'none',
    },

    header: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      height: LAYOUT_HEIGHTS.header,
      marginBottom: SPACING.xxs,
      paddingLeft: SPACING.sm,
    },
    headerButton: { width: 50, height: 50, alignItems: 'center', justifyContent: 'center' },

    account: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: SPACING.lg,
      height: 80,
      paddingHorizontal: '10%',
      backgroundColor: colors.white,
      ...raised,
    },
    avatar: {
      width: AVATAR,
      height: AVATAR,
      borderRadius: AVATAR / 2,
      backgroundColor: colors.grisbase,
      overflow: 'hidden',
    },
    // Larger than its window, which shows the head alone.
    avatarPicture: { position: 'absolute', top: 0, left: -24, width: 100, height: 100 },
    accountText: { flex: 1, alignItems: 'flex-start' },
    greeting: { ...text, fontFamily: FONT_FAMILY.bold },
    accountLink: { borderBottomWidth: BORDER_WIDTH.thick, borderBottomColor: colors.azulTrevandal },
    accountLinkText: { color: colors.azulTrevandal, fontFamily: FONT_FAMILY.medium, fontSize: FONT_SIZE.md },

    body: { flex: 1 },
    // A browser then leaves sideways drags to the panel.
    list: { flex: 1, ...({ touchAction: 'pan-y' } as object) },
    groups: { paddingTop: SPACING.xxl, paddingHorizontal: '12%', paddingBottom: SPACING.sm, marginBottom: SPACING.lg },
    group: { flexDirection: 'row', alignItems: 'center', gap: SPACING.xs, minHeight: 48, paddingVertical: '5%' },
    groupLabel: { ...text, flexShrink: 1, fontFamily: FONT_FAMILY.bold },
    arrow: { marginLeft: 'auto' },

    titleBar: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: SPACING.xs,
      height: LAYOUT_HEIGHTS.header,
      backgroundColor: colors.white,
      ...raised,
    },
    back: {
      width: 50,
      height: 50,
      marginRight: SPACING.xs,
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: colors.azulTrevandal,
    },
    title: { ...text, flexShrink: 1, color: colors.azulTrevandal, fontFamily: FONT_FAMILY.bold },
    entries: { paddingVertical: SPACING.sm },
    entry: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: SPACING.sm,
      paddingVertical: SPACING.md,
      paddingHorizontal: '15%',
    },
    entryLabel: { ...text, flexShrink: 1, fontFamily: FONT_FAMILY.medium },
    empty: {
      padding: '15%',
      color: colors.gris60,
      fontFamily: FONT_FAMILY.medium,
      fontSize: FONT_SIZE.md,
      lineHeight: 24,
    },

    bottom: {
      flexShrink: 0,
      paddingTop: SPACING.sm,
      borderTopWidth: BORDER_WIDTH.hairline,
      borderTopColor: colors.gris10,
      backgroundColor: colors.white,
      zIndex: Z_INDEX.sidebarBottomSection,
    },
    pressed: { opacity: 0.6 },
  })
}

export type SidebarStyles = ReturnType<typeof createSidebarStyles>
