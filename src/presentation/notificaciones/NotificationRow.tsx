import { Pressable, StyleSheet, Text, View } from 'react-native'
import type { NotificationInboxItem } from '@/domain/entities/notificacion'
import OptimizedImage from '@/presentation/atoms/OptimizedImage'
import { colors } from '@/presentation/theme/colors'
import { FONT_FAMILY, FONT_SIZE, LINE_HEIGHT, SPACING } from '@/presentation/theme/layoutTokens'
import { useTimeAgo } from './timeAgo'
import { useEnlarged } from './useEnlarged'

interface NotificationRowProps {
  item: NotificationInboxItem
  /** A press selects, or takes the selection back. */
  isSelecting: boolean
  isSelected: boolean
  onPress: () => void
  onLongPress: () => void
}

export function NotificationRow({ item, isSelecting, isSelected, onPress, onLongPress }: NotificationRowProps) {
  const { title, body, imageUrl, read, receivedAt } = item
  const { isLarge, enlarged } = useEnlarged()
  const time = useTimeAgo(receivedAt)
  return (
    <Pressable
      role={isSelecting ? 'checkbox' : 'button'}
      aria-checked={isSelecting ? isSelected : undefined}
      accessibilityHint={isSelecting ? undefined : 'Mantén presionado para seleccionar'}
      onPress={onPress}
      onLongPress={onLongPress}
      delayLongPress={500}
      style={({ pressed }) => [
        styles.row,
        !read && styles.unread,
        isSelected && styles.selected,
        pressed && styles.pressed,
      ]}
    >
      <View style={styles.texts}>
        <View style={styles.header}>
          {!read && <View role="img" aria-label="Sin leer" style={styles.dot} />}
          <Text numberOfLines={2} style={[enlarged(styles.title), !read && styles.unreadTitle]}>
            {title}
          </Text>
          <Text style={enlarged(styles.time)}>{time}</Text>
        </View>
        {body !== '' && (
          <Text numberOfLines={isLarge ? 4 : 2} style={enlarged(styles.body)}>
            {body}
          </Text>
        )}
      </View>
      {imageUrl && <OptimizedImage source={imageUrl} recyclingKey={item.id} style={styles.picture} />}
      {isSelecting && (
        <View style={[styles.check, isSelected && styles.checked]}>
          {isSelected && <Text style={styles.checkMark}>✓</Text>}
        </View>
      )}
    </Pressable>
  )
}

const styles = StyleSheet.create({
  row: {
    minHeight: 72,
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACING.sm,
    paddingHorizontal: SPACING.md,
    paddingVertical: SPACING.sm,
    borderBottomWidth: 1,
    borderBottomColor: colors.gris20,
    backgroundColor: colors.white,
  },
  unread: { backgroundColor: colors.lightBlue },
  selected: { backgroundColor: colors.lightBlueAlt },
  pressed: { opacity: 0.7 },
  texts: { flex: 1, gap: SPACING.xxs },
  header: { flexDirection: 'row', alignItems: 'baseline', gap: SPACING.xs },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: colors.azulTrevandal },
  title: { flex: 1, fontFamily: FONT_FAMILY.medium, fontSize: FONT_SIZE.md, color: colors.black },
  unreadTitle: { fontFamily: FONT_FAMILY.bold },
  time: { fontFamily: FONT_FAMILY.regular, fontSize: FONT_SIZE.caption, color: colors.gris60 },
  body: {
    paddingLeft: SPACING.md,
    fontFamily: FONT_FAMILY.regular,
    fontSize: FONT_SIZE.sm,
    lineHeight: LINE_HEIGHT.normal,
    color: colors.gris60,
  },
  picture: { width: 72, height: 72, borderRadius: 4, backgroundColor: colors.skeletonBase },
  check: {
    width: 24,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderColor: colors.gris40,
    borderRadius: 12,
  },
  checked: { borderColor: colors.azulTrevandal, backgroundColor: colors.azulTrevandal },
  checkMark: { fontSize: FONT_SIZE.sm, lineHeight: LINE_HEIGHT.tight, color: colors.white },
})
