import type { ReactNode } from 'react'
import { ScrollView, StyleSheet, Text, View } from 'react-native'
import type { NotaSummary } from '@/domain/entities/nota'
import { IconButton } from '@/presentation/atoms/IconButton'
import { heading } from '@/presentation/components/heading'
import { NotesList } from '@/presentation/components/NotesList'
import { BackArrowIcon } from '@/presentation/icons/BackArrowIcon'
import { ContextBottomSlot } from '@/presentation/layout/ContextBottomSlot'
import { useGoBack } from '@/presentation/navigation/useGoBack'
import { colors } from '@/presentation/theme/colors'
import { BORDER_WIDTH, FONT_FAMILY, SPACING } from '@/presentation/theme/layoutTokens'
import { AuthorHero } from './AuthorHero'

interface AuthorPageProps {
  /** "" where nobody is named. */
  name: string
  avatar: string
  notas: NotaSummary[]
  isColumnist: boolean
  /** What stands in place of the notes of somebody who has none. */
  withoutNotas?: string
}

/** An author's portrait over what they have written. */
export function AuthorPage({ name, avatar, notas, isColumnist, withoutNotas }: AuthorPageProps) {
  return (
    <ScrollView contentContainerStyle={name === '' && styles.belowBar}>
      {name !== '' && <AuthorHero authorName={name} authorAvatar={avatar} isColumnist={isColumnist} />}
      {notas.length > 0 && <NotesList notes={notas} showHeader={false} />}
      {name !== '' && notas.length === 0 && !!withoutNotas && <Text style={styles.message}>{withoutNotas}</Text>}
      <ContextBottomSlot style={styles.footer} />
    </ScrollView>
  )
}

/** Gives an author's page its own way back, which stands over the portrait. */
export function AuthorFrame({ isColumnist, children }: { isColumnist: boolean; children: ReactNode }) {
  const goBack = useGoBack()
  const [ground, ink] = isColumnist ? [colors.azulTrevandal, colors.white] : [colors.white, colors.azulTrevandal]
  return (
    <View style={styles.screen}>
      {children}
      <View style={styles.bar}>
        <IconButton
          icon={BackArrowIcon}
          iconColor={ink}
          svgProps={{ width: 16, height: 16 }}
          accessibilityLabel="Regresar"
          accessibilityHint="Toca para regresar a la pantalla anterior"
          onPress={goBack}
          style={[styles.back, { backgroundColor: ground }]}
        />
      </View>
    </View>
  )
}

/** Says why there is nobody to show. */
export function AuthorMissing({ title, message }: { title: string; message: string }) {
  return (
    <View style={styles.missing}>
      <Text {...heading(1)} style={styles.title}>
        {title}
      </Text>
      <Text role="alert" style={styles.message}>
        {message}
      </Text>
    </View>
  )
}

const BAR_HEIGHT = 50

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  // The page below it answers to the finger beside the button.
  bar: { position: 'absolute', top: 0, left: 0, right: 0, height: BAR_HEIGHT, pointerEvents: 'box-none' },
  back: { width: 60, height: BAR_HEIGHT, alignItems: 'center', justifyContent: 'center' },
  belowBar: { paddingTop: BAR_HEIGHT },
  // Its upper line lies on the last note's.
  footer: { marginTop: -BORDER_WIDTH.thin, marginBottom: 80 },
  missing: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: SPACING.xl },
  title: { marginBottom: 10, fontFamily: FONT_FAMILY.bold, fontSize: 18, color: colors.textPrimary },
  message: {
    padding: SPACING.xl,
    fontFamily: FONT_FAMILY.regular,
    fontSize: 16,
    lineHeight: 24,
    color: colors.textSecondary,
    textAlign: 'center',
  },
})
