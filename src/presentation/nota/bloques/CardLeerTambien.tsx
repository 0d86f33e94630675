import { useNavigation } from '@react-navigation/native'
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { selectFontSizeMultiplier, useFontSizeStore } from '@/application/nota/useFontSizeStore'
import { handleNavigate } from '@/presentation/navigation/HandleNavigate'
import { isOpinionPath } from '@/presentation/navigation/noteTarget'
import { Html } from '@/presentation/components/html/Html'
import { BORDER_WIDTH, FONT_FAMILY, FONT_SIZE, LINE_HEIGHT, SPACING } from '@/presentation/theme/layoutTokens'
import { useLook, type Look } from '@/presentation/theme/look'
import { log } from '@/shared/lib/log'
import { extractUrlPath } from '@/shared/utils/notaUrlPath'
import { prepareHtml } from '../html/prepareHtml'
import { SIDE_INSET } from '../html/htmlStyles'
import { scaledType } from '../scaledType'

interface CardLeerTambienProps {
  html: string
  /** Another look than that of the place. */
  variant?: string
}

/** "Lee también": sends the reader to another article, which opens on top of this one. */
export function CardLeerTambien({ html, variant }: CardLeerTambienProps) {
  const navigation = useNavigation()
  const { width } = useWindowDimensions()
  const look = useLook(variant)
  const multiplier = useFontSizeStore(selectFontSizeMultiplier)
  const { caja, ...tagStyles } = createCardLeerTambienStyles(look, width, multiplier)

  const open = (href: string) => {
    const urlPath = extractUrlPath(href)
    if (!urlPath) {
      log.warn('[CardLeerTambien] No se pudo extraer una urlPath valida', href)
      return
    }
    handleNavigate(isOpinionPath(urlPath) ? 'NoteOpinionScreen' : 'NotaA', navigation, {
      urlPath,
      variant: look.variant,
      source: 'CardLeerTambien',
      __navigationAction: 'push',
    })
  }

  return (
    <View style={caja}>
      <Html
        // The headline gets a line of its own, below the words that announce it.
        html={prepareHtml(html).replace(/<a[\s>]/i, '<br>$&')}
        contentWidth={width * (1 - 2 * SIDE_INSET)}
        tagStyles={tagStyles}
        onLinkPress={open}
      />
    </View>
  )
}

export function createCardLeerTambienStyles(look: Look, width: number, multiplier = 1) {
  const small = scaledType(FONT_SIZE.sm, LINE_HEIGHT.tight, width, multiplier)
  return StyleSheet.create({
    caja: {
      paddingHorizontal: width * SIDE_INSET,
      paddingVertical: SPACING.md,
      marginBottom: SPACING.lg,
      backgroundColor: look.quiet,
      ...(look.isDark && {
        borderColor: look.text,
        borderTopWidth: BORDER_WIDTH.hairline,
        borderBottomWidth: BORDER_WIDTH.hairline,
      }),
    },
    body: { ...small, fontFamily: FONT_FAMILY.bold, color: look.isDark ? look.text : look.muted },
    a: {
      ...scaledType(FONT_SIZE.md, LINE_HEIGHT.normal, width, multiplier),
      fontFamily: FONT_FAMILY.display,
      color: look.accent,
    },
    b: small,
  })
}
