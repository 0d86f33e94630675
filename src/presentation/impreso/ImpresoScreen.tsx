import { useIsFocused } from '@react-navigation/native'
import { useEffect, useState } from 'react'
import { ScrollView, Text, TouchableOpacity, useWindowDimensions, View } from 'react-native'
import { useKeptFresh } from '@/application/common/useKeptFresh'
import { useSectionContentList } from '@/application/contenido/contentLists'
import IconTextButton from '@/presentation/atoms/IconTextButton'
import OptimizedImage from '@/presentation/atoms/OptimizedImage'
import { heading } from '@/presentation/components/heading'
import { ScreenContent } from '@/presentation/components/ScreenContent'
import { PlusIcon } from '@/presentation/icons/PlusIcon'
import { editionDateFromISO } from '@/shared/utils/impresoDates'
import { wasAnswered } from '@/shared/utils/networkErrors'
import { parsePortadaImpresa, type PortadaImpresaData } from '@/shared/utils/parsers/parsePortadaImpresa'
import { scheduleIdleTask } from '@/shared/utils/scheduleIdleTask'
import { loadFlipbookView } from './flipbook/FlipbookReader'
import { ImpresoOverlay } from './ImpresoOverlay'
import { createImpresoScreenStyles } from './impresoScreenStyles'

/** Opens the edition that was current at an instant; today's without one. */
type OpenEdition = (editionDate?: Date) => void

/** Today's printed front page and those of the last days. Each opens its edition. */
export default function ImpresoScreen() {
  const isFocused = useIsFocused()
  const { data, error, isPending, refetch } = useSectionContentList('portada-impresa', { enabled: isFocused })
  const [opened, setOpened] = useState<{ editionDate?: Date }>()
  const portadas = data && parsePortadaImpresa(data.notas)
  // At six in the morning another edition takes over, however fresh the list still is.
  useKeptFresh(() => refetch({ cancelRefetch: false }), isFocused)

  // Who comes back finds the front page again.
  if (opened && !isFocused) setOpened(undefined)

  // Whoever looks at the front page is about to open it.
  useEffect(() => {
    const task = scheduleIdleTask(() => void loadFlipbookView().catch(() => {}), { timeout: 3000 })
    return task.cancel
  }, [])

  const open: OpenEdition = (editionDate) => setOpened({ editionDate })
  return (
    <>
      <ScreenContent
        loading={isPending}
        error={error}
        onRetry={refetch}
        failure="No se pudo cargar la portada impresa."
        staleBanner={Boolean(portadas)}
      >
        {portadas ? (
          <Portadas {...portadas} onOpen={open} />
        ) : (
          // Without a connection no edition would open either.
          (data || wasAnswered(error)) && (
            <SinPortada reason={reasonOf(error, data?.notas.length)} onRetry={() => void refetch()} onOpen={open} />
          )
        )}
      </ScreenContent>
      {opened && <ImpresoOverlay editionDate={opened.editionDate} onClose={() => setOpened(undefined)} />}
    </>
  )
}

function reasonOf(error: unknown, count = 0) {
  if (error) return 'Error al cargar la portada'
  return count ? 'No hay imagen de portada disponible' : 'No hay datos de portada disponibles'
}

function Portadas({ portadaImage, previousPortadas, onOpen }: PortadaImpresaData & { onOpen: OpenEdition }) {
  const { width } = useWindowDimensions()
  const styles = createImpresoScreenStyles(width)
  return (
    <ScrollView style={styles.container}>
      <View style={styles.portadaWrapper}>
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel="Abrir edición impresa"
          onPress={() => onOpen()}
          style={styles.portada}
        >
          <OptimizedImage
            source={portadaImage}
            priority="high"
            contentFit="cover"
            recyclingKey={portadaImage}
            style={{ flex: 1 }}
          />
        </TouchableOpacity>
      </View>
      {previousPortadas.length > 0 && (
        <View style={styles.previousSection}>
          <Text {...heading(1)} style={styles.previousSectionTitle}>
            Ediciones anteriores
          </Text>
          <View style={styles.previousGrid}>
            {previousPortadas.map(({ image, date, rawDate }) => (
              <TouchableOpacity
                key={rawDate || image}
                accessibilityRole="button"
                accessibilityLabel={date ? `Abrir edición del ${date}` : 'Abrir edición'}
                onPress={() => onOpen(date ? editionDateFromISO(rawDate) : undefined)}
                style={styles.previousItem}
              >
                <OptimizedImage
                  source={image}
                  contentFit="cover"
                  recyclingKey={image}
                  style={styles.previousItemImage}
                />
                <Text style={styles.previousItemDate}>{date}</Text>
              </TouchableOpacity>
            ))}
          </View>
        </View>
      )}
    </ScrollView>
  )
}

interface SinPortadaProps {
  reason: string
  onRetry: () => void
  onOpen: OpenEdition
}

/** The front page's picture is missing; its edition can be read all the same. */
function SinPortada({ reason, onRetry, onOpen }: SinPortadaProps) {
  const { width } = useWindowDimensions()
  const styles = createImpresoScreenStyles(width)
  return (
    <View style={styles.missing}>
      <Text accessibilityRole="alert" style={styles.date}>
        {reason}
      </Text>
      <TouchableOpacity accessibilityRole="button" onPress={onRetry} style={styles.retry}>
        <Text style={styles.retryText}>Reintentar</Text>
      </TouchableOpacity>
      <IconTextButton
        icon={PlusIcon}
        text="Ver edición impresa"
        onPress={() => onOpen()}
        style={styles.button}
        textStyle={styles.buttonText}
      />
    </View>
  )
}
