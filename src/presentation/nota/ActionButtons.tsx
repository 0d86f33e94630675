import { useWindowDimensions, View } from 'react-native'
import { useGA4Events } from '@/application/analytics/useGA4Events'
import type { NotaDetail } from '@/domain/entities/notaDetail'
import IconTextButton from '@/presentation/atoms/IconTextButton'
import { ShareIcon } from '@/presentation/icons/ShareIcon'
import { scaleFont } from '@/presentation/theme/layoutTokens'
import { lookOfNota } from '@/presentation/theme/look'
import { createActionButtonsStyles } from './actionButtonsStyles'
import { useShareNota } from './useShareNota'

interface ActionButtonsProps {
  nota?: NotaDetail
  contentRestriction?: string
  /** Takes the place of the row's own way to share. */
  onShare?: () => Promise<unknown>
}

/** What the reader can do with an article they have read. */
export function ActionButtons({ nota, contentRestriction, onShare }: ActionButtonsProps) {
  const { width } = useWindowDimensions()
  const { logShare } = useGA4Events()
  const shareNota = useShareNota(nota)
  const look = lookOfNota(contentRestriction)
  const styles = createActionButtonsStyles(look, width)
  const iconSize = scaleFont(20, width)

  const share = async () => {
    if (onShare) return onShare()
    const result = await shareNota()
    if (!nota?.id || !result || result.status === 'error') return
    logShare({ method: result.channel, content_type: 'article', item_id: nota.id })
  }

  return (
    <View style={styles.row}>
      <IconTextButton
        icon={ShareIcon}
        text="Compartir"
        onPress={() => void share()}
        style={styles.button}
        textStyle={styles.text}
        svgProps={{ width: iconSize, height: iconSize, color: look.accent }}
        accessibilityLabel="Compartir articulo"
        accessibilityHint="Compartir este articulo en redes sociales o aplicaciones"
      />
    </View>
  )
}
