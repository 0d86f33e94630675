import { StyleSheet } from 'react-native'
import { colors } from './colors'
import { FONT_FAMILY, FONT_SCALE_CONFIG, FONT_SIZE, scaleFont } from './layoutTokens'

/** The titles over the front page's and the sections' blocks. */
export const createTitleStyles = (width: number) =>
  StyleSheet.create({
    sectionTitle: {
      color: colors.black,
      fontFamily: FONT_FAMILY.display,
      fontSize: scaleFont(FONT_SIZE.xxl, width),
      marginTop: 40,
      marginBottom: 30,
      marginHorizontal: '8%',
    },
  })

export default createTitleStyles(FONT_SCALE_CONFIG.refMinWidth)
