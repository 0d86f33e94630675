import { useNavigation } from '@react-navigation/native'
import { Animated, Pressable, ScrollView, StyleSheet, Text, useWindowDimensions, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { openInboxItem } from '@/application/notificaciones/openNotification'
import { useNotificationInboxStore } from '@/application/notificaciones/useNotificationInboxStore'
import type { NotificationInboxItem } from '@/domain/entities/notificacion'
import { PressableLink } from '@/presentation/atoms/PressableLink'
import { heading } from '@/presentation/components/heading'
import { useReveal } from '@/presentation/components/useReveal'
import { addressOf } from '@/presentation/layout/addressOf'
import { handleNavigate, type NavigationHandle } from '@/presentation/navigation/HandleNavigate'
import { Layer } from '@/presentation/overlays/Layer'
import { colors } from '@/presentation/theme/colors'
import { inLooks, useLook } from '@/presentation/theme/look'
import { FONT_FAMILY, FONT_SIZE, LAYOUT_HEIGHTS, LINE_HEIGHT, RADIUS, SPACING } from '@/presentation/theme/layoutTokens'
import { useTimeAgo } from './timeAgo'
import { UnreadPill } from './UnreadPill'
import { useEnlarged } from './useEnlarged'

const SHOWN = 5
const OPENING_MS = 200

interface NotificationModalProps {
  visible: boolean
  onClose: () => void
}

/** The latest notifications, dropping from the header's bell. */
export const NotificationModal = ({ visible, onClose }: NotificationModalProps) => (
  <Layer name="sheet" label="Notificaciones" visible={visible} onClose={onClose}>
    <Latest onClose={onClose} />
  </Layer>
)

function Latest({ onClose }: { onClose: () => void }) {
  const navigation = useNavigation<NavigationHandle>()
  const styles = sheets.in(useLook())
  const { top } = useSafeAreaInsets()
  const { height } = useWindowDimensions()
  const notifications = useNotificationInboxStore((state) => state.notifications)
  const unreadCount = useNotificationInboxStore((state) => state.unreadCount)
  const progress = useReveal(true, OPENING_MS, () => {})
  const translateY = progress.interpolate({ inputRange: [0, 1], outputRange: [-20, 0] })
  const offset = top + LAYOUT_HEIGHTS.header

  return (
    <View style={styles.screen}>
      <Pressable accessible={false} tabIndex={-1} onPress={onClose} style={styles.backdrop} />
      <Animated.View
        style={[
          styles.panel,
          { marginTop: offset, maxHeight: Math.min(500, height - offset - SPACING.md) },
          { opacity: progress, transform: [{ translateY }] },
        ]}
      >
        <View style={styles.header}>
          <Text {...heading(2)} style={styles.title}>
            Notificaciones
          </Text>
          <UnreadPill isSmall count={unreadCount} />
          <Pressable role="button" aria-label="Cerrar notificaciones" onPress={onClose} style={styles.close}>
            <Text style={styles.closeMark}>✕</Text>
          </Pressable>
        </View>
        {notifications.length === 0 ? (
          <Text style={styles.empty}>No tienes notificaciones</Text>
        ) : (
          <>
            <ScrollView style={styles.list} showsVerticalScrollIndicator={false}>
              {notifications.slice(0, SHOWN).map((item) => (
                <Row
                  key={item.id}
                  item={item}
                  styles={styles}
                  onPress={() => {
                    onClose()
                    openInboxItem(item)
                  }}
                />
              ))}
            </ScrollView>
            <PressableLink
              href={addressOf('NotificationScreen')}
              onPress={() => {
                onClose()
                handleNavigate('NotificationScreen', navigation)
              }}
              style={({ pressed }) => [styles.all, pressed && styles.pressed]}
            >
              <Text style={styles.allText}>Ver todas</Text>
            </PressableLink>
          </>
        )}
      </Animated.View>
    </View>
  )
}

interface RowProps {
  item: NotificationInboxItem
  styles: ReturnType<typeof sheets.in>
  onPress: () => void
}

function Row({ item, styles, onPress }: RowProps) {
  const { enlarged } = useEnlarged()
  const time = useTimeAgo(item.receivedAt)
  return (
    <Pressable
      role="button"
      onPress={onPress}
      style={({ pressed }) => [styles.row, !item.read && styles.unread, pressed && styles.pressed]}
    >
      <View style={styles.rowHeader}>
        <Text style={[enlarged(styles.rowTitle), !item.read && styles.unreadTitle]}>{item.title}</Text>
        <Text style={enlarged(styles.time)}>{time}</Text>
        {!item.read && <View role="img" aria-label="Sin leer" style={styles.dot} />}
      </View>
      {item.body !== '' && (
        <Text numberOfLines={2} style={enlarged(styles.body)}>
          {item.body}
        </Text>
      )}
    </Pressable>
  )
}

const sheets = inLooks((look) =>
  StyleSheet.create({
    screen: { flex: 1, alignItems: 'flex-end' },
    backdrop: { ...StyleSheet.absoluteFill, backgroundColor: colors.overlayLight },
    panel: {
      width: 310,
      maxWidth: '90%',
      marginRight: SPACING.xxs,
      overflow: 'hidden',
      borderRadius: RADIUS.xl,
      backgroundColor: look.panel,
      boxShadow: '0 4px 12px rgba(0, 0, 0, 0.25)',
    },
    header: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: SPACING.xs,
      paddingLeft: SPACING.md,
      borderBottomWidth: 1,
      borderBottomColor: look.line,
    },
    title: { fontFamily: FONT_FAMILY.bold, fontSize: FONT_SIZE.lg, color: look.text },
    close: { width: 48, height: 48, alignItems: 'center', justifyContent: 'center', marginLeft: 'auto' },
    closeMark: { fontSize: FONT_SIZE.lg, color: look.muted },
    list: { flexGrow: 0, flexShrink: 1 },
    row: {
      gap: SPACING.xxs,
      paddingHorizontal: SPACING.md,
      paddingVertical: SPACING.sm,
      borderBottomWidth: 1,
      borderBottomColor: look.line,
    },
    unread: { backgroundColor: look.isDark ? colors.gris90 : colors.lightBlue },
    rowHeader: { flexDirection: 'row', alignItems: 'center', gap: SPACING.xs },
    rowTitle: { flex: 1, fontFamily: FONT_FAMILY.medium, fontSize: FONT_SIZE.sm, color: look.text },
    unreadTitle: { fontFamily: FONT_FAMILY.bold },
    time: { fontFamily: FONT_FAMILY.regular, fontSize: FONT_SIZE.xs, color: look.muted },
    dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: look.accent },
    body: {
      fontFamily: FONT_FAMILY.regular,
      fontSize: FONT_SIZE.captionLg,
      lineHeight: LINE_HEIGHT.tight,
      color: look.muted,
    },
    empty: {
      paddingVertical: SPACING.xl + SPACING.md,
      fontFamily: FONT_FAMILY.regular,
      fontSize: FONT_SIZE.sm,
      color: look.muted,
      textAlign: 'center',
    },
    all: { minHeight: 48, alignItems: 'center', justifyContent: 'center' },
    allText: { fontFamily: FONT_FAMILY.bold, fontSize: FONT_SIZE.smLg, color: look.accent },
    pressed: { opacity: 0.7 },
  }),
)
