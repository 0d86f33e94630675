import { StyleSheet, Text, View } from 'react-native'
import { colors } from '@/presentation/theme/colors'
import { FONT_FAMILY, FONT_SIZE } from '@/presentation/theme/layoutTokens'

/** A place that old links still name, and that holds nothing more than its title. */
export const titleScreen = (title: string) =>
  function TitleScreen() {
    return (
      <View style={styles.screen}>
        <Text role="heading" style={styles.title}>
          {title}
        </Text>
      </View>
    )
  }

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: colors.white },
  title: { fontFamily: FONT_FAMILY.bold, fontSize: FONT_SIZE.xxl, color: colors.black, textAlign: 'center' },
})
