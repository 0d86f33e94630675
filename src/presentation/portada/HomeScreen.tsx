import { FlashList } from '@shopify/flash-list'
import { Image } from 'expo-image'
import { RefreshControl, StyleSheet, Text, View } from 'react-native'
import type { NotaSummary } from '@/domain/entities/nota'
import { useCollectionContentList } from '@/application/hooks/contentLists'
import LoadingScreen from '@/presentation/atoms/LoadingScreen'
import NetworkErrorScreen from '@/presentation/atoms/NetworkErrorScreen'
import { colors } from '@/presentation/theme/colors'
import { FONT_FAMILY, FONT_SIZE, SPACING } from '@/presentation/theme/layoutTokens'
import { COLLECTIONS_HOME_ID } from '@/shared/config/collections'

/** The front page: the notes that the newsroom chose. */
export default function HomeScreen() {
  const { data, error, refetch, isRefetching } = useCollectionContentList(COLLECTIONS_HOME_ID)
  if (!data)
    return error ? <NetworkErrorScreen onRetry={() => void refetch()} /> : <LoadingScreen timeoutSeconds={15} />
  return (
    <FlashList
      data={data.notas}
      keyExtractor={(nota) => nota.id}
      renderItem={({ item }) => <NotaRow nota={item} />}
      refreshControl={<RefreshControl refreshing={isRefetching} onRefresh={() => void refetch()} />}
    />
  )
}

function NotaRow({ nota }: { nota: NotaSummary }) {
  return (
    <View style={styles.row}>
      {nota.fullSizeUrl !== '' && (
        <Image source={nota.fullSizeUrl} recyclingKey={nota.id} style={styles.picture} contentFit="cover" />
      )}
      <Text accessibilityRole="header" style={styles.headline}>
        {nota.headline}
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({
  row: { padding: SPACING.md, borderBottomWidth: 1, borderBottomColor: colors.borderSutil },
  picture: { aspectRatio: 3 / 2, marginBottom: SPACING.sm, backgroundColor: colors.skeletonBase },
  headline: { fontFamily: FONT_FAMILY.display, fontSize: FONT_SIZE.xl, color: colors.negroSuave },
})
