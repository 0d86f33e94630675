import { useState } from 'react'
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native'
import OptimizedImage from '@/presentation/atoms/OptimizedImage'
import { heading } from '@/presentation/components/heading'
import { getAvatarByUserType } from '@/presentation/layout/sidebar/userAvatar'
import { LoadedScreen } from '@/presentation/navigation/LoadedScreen'
import { lazyScreen } from '@/presentation/navigation/screenSource'
import { colors } from '@/presentation/theme/colors'
import { FONT_FAMILY, FONT_SIZE, RADIUS, SPACING } from '@/presentation/theme/layoutTokens'
import { useUserProfileStyles } from './userProfileStyles'

const login = lazyScreen('LoginScreen', () => import('./LoginScreen'))

/** The profile of a reader without a session: a welcome, and the login in its place when asked for. */
export function UserProfilePanel() {
  const { greeting } = useUserProfileStyles()
  const [isLoggingIn, setIsLoggingIn] = useState(false)
  if (isLoggingIn) return <LoadedScreen source={login} />

  return (
    <ScrollView style={styles.screen}>
      <View style={styles.card}>
        <OptimizedImage source={getAvatarByUserType('anonimo')} style={styles.avatar} />
        <Text {...heading(1)} style={greeting}>
          ¡Bienvenido a El Trevandal!
        </Text>
        <Text style={styles.message}>Aún no has iniciado sesión, da click para comenzar</Text>
        <Pressable
          role="button"
          onPress={() => setIsLoggingIn(true)}
          style={({ pressed }) => [styles.button, pressed && styles.pressed]}
        >
          <Text style={styles.buttonText}>INICIAR SESIÓN</Text>
        </Pressable>
      </View>
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  card: {
    minHeight: 250,
    alignItems: 'center',
    marginTop: 120,
    marginHorizontal: SPACING.md,
    marginBottom: 30,
    paddingHorizontal: SPACING.md,
    paddingTop: SPACING.xxl,
    paddingBottom: 30,
    borderRadius: RADIUS.lg,
    backgroundColor: colors.azulTrevandal,
    boxShadow: '0 2px 6px rgba(0, 0, 0, 0.12)',
  },
  avatar: { width: 85, height: 85, marginBottom: SPACING.md, borderRadius: 45 },
  message: {
    marginTop: SPACING.xs,
    marginBottom: SPACING.xxs,
    fontFamily: FONT_FAMILY.regular,
    fontSize: FONT_SIZE.sm,
    color: colors.white,
    opacity: 0.9,
    textAlign: 'center',
  },
  button: {
    minHeight: 48,
    justifyContent: 'center',
    marginTop: 20,
    paddingHorizontal: SPACING.lg,
    borderRadius: RADIUS.pill,
    backgroundColor: colors.white,
  },
  buttonText: { fontFamily: FONT_FAMILY.bold, fontSize: FONT_SIZE.sm, color: colors.azulTrevandal },
  pressed: { opacity: 0.7 },
})
