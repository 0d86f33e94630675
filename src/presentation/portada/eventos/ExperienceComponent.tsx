import { Image } from 'expo-image'
import { useDeferredValue, useState } from 'react'
import { Pressable, StyleSheet, Text, useWindowDimensions, View } from 'react-native'
import { SafeAreaView } from 'react-native-safe-area-context'
import { Logo } from '@/presentation/icons/Logo'
import { createExperienceComponentStyles } from '@/presentation/overlays/experienceComponentStyles'
import { WebSheet } from '@/presentation/overlays/WebSheet'
import { colors } from '@/presentation/theme/colors'
import { FONT_FAMILY, FONT_SIZE, RADIUS, SPACING } from '@/presentation/theme/layoutTokens'
import { setting } from '@/shared/config/settings'
import { AnimatedList } from './AnimatedList'

const BACKGROUND: number = require('../../../../assets/images/experiencias/fondo.png')
const PORTRAIT: number = require('../../../../assets/images/experiencias/retrato.webp')

export interface ExperienceComponentProps {
  /** Fills a screen of its own. */
  standalone?: boolean
  /** Off while the tile is out of sight. */
  isMoving?: boolean
}

/** Invites the reader to the newspaper's events, whose website opens over the app. */
export function ExperienceComponent({ standalone = false, isMoving = true }: ExperienceComponentProps) {
  const { width, height } = useWindowDimensions()
  const styles = createExperienceComponentStyles(width, height)
  const [isOpen, setIsOpen] = useState(false)
  // The running band may come a moment later, while the reader scrolls on.
  const hasBand = useDeferredValue(true, false)

  const tile = (
    <>
      <Pressable
        role="button"
        aria-label="Conoce las experiencias de El Trevandal"
        onPress={() => setIsOpen(true)}
        style={({ pressed }) => [
          styles.container,
          { overflow: 'hidden' },
          standalone && { height: '100%' },
          pressed && { opacity: 0.9 },
        ]}
      >
        <Image source={BACKGROUND} contentFit="fill" style={styles.fondo} />
        {hasBand && <AnimatedList isRunning={isMoving} />}
        <View style={styles.header}>
          <View style={[styles.logo, own.logo]}>
            <Logo width={160} height={20} color={colors.white} />
            <Text allowFontScaling={false} style={own.programme}>
              EXPERIENCIAS
            </Text>
          </View>
          <View style={own.button}>
            <Text allowFontScaling={false} style={own.buttonText}>
              Conoce más
            </Text>
          </View>
        </View>
        <View style={styles.avatarWrapper}>
          <Image source={PORTRAIT} contentFit="cover" style={styles.avatar} />
          <View style={[styles.titleWrapper, own.title]}>
            <Text allowFontScaling={false} style={own.titleText}>
              Vive lo que lees
            </Text>
          </View>
        </View>
      </Pressable>
      <WebSheet
        label="Experiencias El Trevandal"
        bar={{ color: colors.black, exit: 'back' }}
        source={{ uri: setting('EXPERIENCIAS_URL') }}
        visible={isOpen}
        onClose={() => setIsOpen(false)}
      />
    </>
  )
  return standalone ? <SafeAreaView style={{ flex: 1 }}>{tile}</SafeAreaView> : tile
}

export default ExperienceComponent

const own = StyleSheet.create({
  logo: { justifyContent: 'center', gap: SPACING.xxs },
  programme: { color: colors.white, fontFamily: FONT_FAMILY.medium, fontSize: FONT_SIZE.captionLg, letterSpacing: 5.2 },
  button: {
    alignSelf: 'center',
    paddingHorizontal: SPACING.md,
    paddingVertical: SPACING.xs,
    borderRadius: RADIUS.pill,
    backgroundColor: colors.white,
  },
  buttonText: { color: colors.azulTrevandal, fontFamily: FONT_FAMILY.bold, fontSize: FONT_SIZE.sm },
  title: { width: 200 },
  titleText: {
    color: colors.white,
    fontFamily: FONT_FAMILY.display,
    fontSize: 34,
    lineHeight: 40,
    textAlign: 'center',
    textShadowColor: colors.overlayMedium,
    textShadowOffset: { width: 0, height: 2 },
    textShadowRadius: 8,
  },
})
