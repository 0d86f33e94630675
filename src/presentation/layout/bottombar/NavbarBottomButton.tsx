import type { Ref } from 'react'
import { Pressable, StyleSheet, Text, type PressableProps, type View } from 'react-native'
import { PressableLink } from '@/presentation/atoms/PressableLink'
import { FONT_FAMILY, FONT_SIZE, ICON_SIZE } from '@/presentation/theme/layoutTokens'
import type { Look } from '@/presentation/theme/look'
import type { NavbarBottomItem } from './navbarBottomItems'

interface NavbarBottomButtonProps extends Omit<PressableProps, 'style' | 'children' | 'role' | 'onPress'> {
  ref?: Ref<View>
  item: Pick<NavbarBottomItem, 'label' | 'icon'>
  look: Look
  /** Where it leads; a button without one opens something in place. */
  href?: string
  selected?: boolean
  onPress: () => void
}

export function NavbarBottomButton({ item, look, href, selected, ...props }: NavbarBottomButtonProps) {
  const { label, icon: Icon } = item
  const color = selected ? look.accent : look.isDark ? look.text : look.muted
  const shared = {
    ...props,
    'aria-label': label,
    style: ({ pressed }: { pressed: boolean }) => [styles.button, pressed && styles.pressed],
    children: (
      <>
        <Icon width={ICON_SIZE.lg} height={ICON_SIZE.lg} color={color} />
        <Text numberOfLines={1} maxFontSizeMultiplier={1.1} style={[styles.label, { color }]}>
          {label}
        </Text>
      </>
    ),
  }
  return href ? <PressableLink {...shared} href={href} selected={selected} /> : <Pressable {...shared} role="button" />
}

const styles = StyleSheet.create({
  button: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 2, paddingVertical: 6 },
  pressed: { opacity: 0.7 },
  label: { fontFamily: FONT_FAMILY.medium, fontSize: FONT_SIZE.captionLg, textAlign: 'center' },
})
