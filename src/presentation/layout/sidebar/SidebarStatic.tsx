import { useState } from 'react'
import { Pressable, StyleSheet, Text, View } from 'react-native'
import { customizeAds } from '@/application/ads/decideOnAds'
import { useFetchStatics } from '@/application/layout/useFetchStatics'
import { StaticPageSheet } from '@/presentation/overlays/StaticPageSheet'
import { colors } from '@/presentation/theme/colors'
import { FONT_FAMILY, FONT_SIZE } from '@/presentation/theme/layoutTokens'

const LINKS = [
  { label: 'FAQ', contentKey: 'Preguntas frecuentes' },
  { label: 'Términos y condiciones', contentKey: 'Términos y condiciones' },
  { label: 'Aviso de privacidad', contentKey: 'Política de privacidad' },
]

/** Links to the help and legal pages, and the sheet that shows them. */
export function SidebarStatic() {
  // So that a page is there when its link is pressed.
  useFetchStatics()
  const [contentKey, setContentKey] = useState<string | null>(null)

  return (
    <>
      <View style={styles.row}>
        {LINKS.map((link) => (
          <Link key={link.label} label={link.label} onPress={() => setContentKey(link.contentKey)} />
        ))}
        <Link label="Configurar privacidad" onPress={() => void customizeAds()} />
      </View>
      <StaticPageSheet
        contentKey={contentKey}
        missing="Selecciona un documento para visualizarlo."
        onClose={() => setContentKey(null)}
      />
    </>
  )
}

function Link({ label, onPress }: { label: string; onPress: () => void }) {
  return (
    <Pressable role="button" onPress={onPress} style={({ pressed }) => [styles.link, pressed && styles.pressed]}>
      <Text numberOfLines={2} maxFontSizeMultiplier={1.1} style={styles.linkText}>
        {label}
      </Text>
    </Pressable>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', height: 50 },
  // The links share the row, so that a short one is easy to hit too.
  link: {
    flexGrow: 1,
    flexShrink: 1,
    minWidth: 40,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 6,
  },
  linkText: { color: colors.gris60, fontFamily: FONT_FAMILY.medium, fontSize: FONT_SIZE.caption, textAlign: 'center' },
  pressed: { opacity: 0.6 },
})
