import { useState, type ReactNode } from 'react'
import { Pressable, StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native'
import { heading } from '@/presentation/components/heading'
import { colors } from '@/presentation/theme/colors'
import {
  BORDER_WIDTH,
  FONT_FAMILY,
  FONT_SIZE,
  LETTER_SPACING,
  RADIUS,
  SPACING,
} from '@/presentation/theme/layoutTokens'
import { useDeviceCategory } from '@/presentation/theme/useDeviceCategory'

interface CollapsibleSectionProps {
  title: string
  /** A short text beside it. */
  rightLabel?: string
  defaultExpanded?: boolean
  containerStyle?: StyleProp<ViewStyle>
  children: ReactNode
}

export function CollapsibleSection({
  title,
  rightLabel,
  defaultExpanded = false,
  containerStyle,
  children,
}: CollapsibleSectionProps) {
  const { isTablet } = useDeviceCategory()
  const [isExpanded, setIsExpanded] = useState(defaultExpanded)
  return (
    <View style={[styles.section, isTablet && styles.tabletSection, containerStyle]}>
      <View {...heading(2)}>
        <Pressable
          role="button"
          aria-label={title}
          aria-expanded={isExpanded}
          onPress={() => setIsExpanded(!isExpanded)}
          style={styles.header}
        >
          <Text style={[styles.title, isTablet && styles.tabletTitle]}>{title}</Text>
          {rightLabel && <Text style={styles.rightLabel}>{rightLabel}</Text>}
          <Text aria-hidden maxFontSizeMultiplier={1.4} style={[styles.chevron, isExpanded && styles.turned]}>
            ▼
          </Text>
        </Pressable>
      </View>
      {isExpanded && <View style={styles.content}>{children}</View>}
    </View>
  )
}

const styles = StyleSheet.create({
  section: {
    overflow: 'hidden',
    marginBottom: SPACING.sm,
    borderWidth: BORDER_WIDTH.thin,
    borderColor: colors.gris15,
    borderRadius: RADIUS.lg,
    backgroundColor: colors.white,
  },
  tabletSection: { marginBottom: SPACING.md },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACING.xs,
    minHeight: 48,
    paddingHorizontal: SPACING.sm,
    paddingVertical: SPACING.xs,
    backgroundColor: colors.gris05,
  },
  title: {
    flex: 1,
    color: colors.azulTrevandal,
    fontFamily: FONT_FAMILY.bold,
    fontSize: FONT_SIZE.caption,
    letterSpacing: LETTER_SPACING.uppercase,
    textTransform: 'uppercase',
  },
  tabletTitle: { fontSize: FONT_SIZE.sm },
  rightLabel: { color: colors.gris60, fontFamily: FONT_FAMILY.regular, fontSize: FONT_SIZE.caption },
  chevron: { color: colors.azulTrevandal, fontSize: FONT_SIZE.caption },
  turned: { transform: [{ rotate: '180deg' }] },
  content: { gap: SPACING.sm, padding: SPACING.sm },
})
