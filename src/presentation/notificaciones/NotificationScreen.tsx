import { useNavigation } from '@react-navigation/native'
import { useEffect, useState } from 'react'
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native'
import { openInboxItem } from '@/application/notificaciones/openNotification'
import { useNotificationInboxStore } from '@/application/notificaciones/useNotificationInboxStore'
import { heading } from '@/presentation/components/heading'
import { BackArrowIcon } from '@/presentation/icons/BackArrowIcon'
import { useGoBack } from '@/presentation/navigation/useGoBack'
import { colors } from '@/presentation/theme/colors'
import { FONT_FAMILY, FONT_SIZE, ICON_SIZE, RADIUS, SPACING } from '@/presentation/theme/layoutTokens'
import { NotificationRow } from './NotificationRow'
import { UnreadPill } from './UnreadPill'

const NOTHING: string[] = []

/** Every notification that reached the reader. A long press begins to select some, to mark or delete them. */
export default function NotificationScreen() {
  const navigation = useNavigation()
  const goBack = useGoBack()
  const { notifications, storageHealthy, markAsRead, markAllAsRead, deleteNotification } = useNotificationInboxStore()
  const unreadCount = useNotificationInboxStore((state) => state.unreadCount)
  const [selected, setSelected] = useState(NOTHING)
  const isSelecting = selected.length > 0

  useEffect(() => navigation.addListener('blur', () => setSelected(NOTHING)), [navigation])

  const toggle = (id: string) =>
    setSelected(selected.includes(id) ? selected.filter((other) => other !== id) : [...selected, id])
  const withSelected = (change: (id: string) => void) => () => {
    selected.forEach(change)
    setSelected(NOTHING)
  }
  const leave = () => (isSelecting ? setSelected(NOTHING) : goBack())

  return (
    <View style={styles.screen}>
      {!storageHealthy && <StorageWarning />}
      <View style={styles.bar}>
        <Pressable
          role="button"
          aria-label={isSelecting ? 'Cancelar selección' : 'Regresar'}
          accessibilityHint={
            isSelecting ? 'Toca para cancelar la selección' : 'Toca para regresar a la pantalla anterior'
          }
          onPress={leave}
          style={({ pressed }) => [styles.back, pressed && styles.pressed]}
        >
          <View style={styles.backIcon}>
            <BackArrowIcon width={ICON_SIZE.xs} height={ICON_SIZE.xs} color={colors.white} strokeWidth={1.5} />
          </View>
          <Text style={styles.backText}>{isSelecting ? 'Cancelar' : 'Regresar'}</Text>
        </Pressable>
        {!isSelecting && unreadCount > 0 && <TextButton text="Marcar todas como leídas" onPress={markAllAsRead} />}
      </View>
      <ScrollView contentContainerStyle={styles.content}>
        <View style={styles.header}>
          <Text {...heading(1)} style={styles.title}>
            Notificaciones
          </Text>
          <UnreadPill count={unreadCount} />
        </View>
        {isSelecting && (
          <View style={styles.selection}>
            <Text aria-live="polite" style={styles.count}>
              {selected.length === 1 ? '1 seleccionada' : `${selected.length} seleccionadas`}
            </Text>
            <TextButton text="Marcar como leído" onPress={withSelected(markAsRead)} />
            <TextButton text="Borrar" color={colors.danger} onPress={withSelected(deleteNotification)} />
          </View>
        )}
        {notifications.map((item) => (
          <NotificationRow
            key={item.id}
            item={item}
            isSelecting={isSelecting}
            isSelected={selected.includes(item.id)}
            onPress={() => (isSelecting ? toggle(item.id) : openInboxItem(item))}
            onLongPress={() => setSelected([item.id])}
          />
        ))}
        {notifications.length === 0 && (
          <View style={styles.empty}>
            <Text style={styles.emptyTitle}>No tienes notificaciones</Text>
            <Text style={styles.emptyText}>Aquí aparecerán las notificaciones que recibas</Text>
          </View>
        )}
      </ScrollView>
    </View>
  )
}

const StorageWarning = () => (
  <View role="alert" style={styles.warning}>
    <Text style={styles.warningTitle}>⚠️ Almacenamiento no disponible</Text>
    <Text style={styles.warningText}>
      Las notificaciones no se guardarán entre sesiones. Verifica el almacenamiento de tu dispositivo.
    </Text>
  </View>
)

interface TextButtonProps {
  text: string
  color?: string
  onPress: () => void
}

const TextButton = ({ text, color = colors.azulTrevandal, onPress }: TextButtonProps) => (
  <Pressable role="button" onPress={onPress} style={({ pressed }) => [styles.button, pressed && styles.pressed]}>
    <Text style={[styles.buttonText, { color }]}>{text}</Text>
  </Pressable>
)

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  content: { width: '100%', maxWidth: 672, alignSelf: 'center', paddingBottom: SPACING.xxxl },
  bar: {
    minHeight: 60,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    alignContent: 'center',
    justifyContent: 'space-between',
    backgroundColor: colors.white,
    boxShadow: '0 2px 4px rgba(0, 0, 0, 0.12)',
    zIndex: 1,
  },
  back: { flexDirection: 'row', alignItems: 'center', gap: SPACING.md },
  backIcon: {
    width: 60,
    height: 50,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.azulTrevandal,
  },
  backText: { fontFamily: FONT_FAMILY.medium, fontSize: FONT_SIZE.lg, color: colors.black },
  button: { minHeight: 48, justifyContent: 'center', paddingHorizontal: SPACING.sm },
  buttonText: { fontFamily: FONT_FAMILY.medium, fontSize: FONT_SIZE.captionLg },
  header: { flexDirection: 'row', alignItems: 'center', gap: SPACING.sm, padding: SPACING.md },
  title: { fontFamily: FONT_FAMILY.bold, fontSize: FONT_SIZE.xxl, color: colors.black },
  selection: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    marginHorizontal: SPACING.md,
    marginBottom: SPACING.sm,
    paddingLeft: SPACING.sm,
    borderRadius: RADIUS.lg,
    backgroundColor: colors.lightAlt,
  },
  count: { flexGrow: 1, fontFamily: FONT_FAMILY.medium, fontSize: FONT_SIZE.sm, color: colors.textPrimary },
  empty: { alignItems: 'center', gap: SPACING.xs, paddingHorizontal: SPACING.xl, paddingVertical: 80 },
  emptyTitle: {
    fontFamily: FONT_FAMILY.medium,
    fontSize: FONT_SIZE.lg,
    color: colors.textPrimary,
    textAlign: 'center',
  },
  emptyText: { fontFamily: FONT_FAMILY.regular, fontSize: FONT_SIZE.sm, color: colors.gris60, textAlign: 'center' },
  warning: {
    gap: SPACING.xxs,
    padding: SPACING.md,
    borderBottomWidth: 1,
    borderBottomColor: colors.staleBannerBorder,
    backgroundColor: colors.staleBannerBg,
  },
  warningTitle: { fontFamily: FONT_FAMILY.bold, fontSize: FONT_SIZE.sm, color: colors.staleBannerText },
  warningText: { fontFamily: FONT_FAMILY.regular, fontSize: FONT_SIZE.captionLg, color: colors.staleBannerText },
  pressed: { opacity: 0.7 },
})
