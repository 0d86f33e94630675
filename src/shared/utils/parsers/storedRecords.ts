import type { CarouselItem } from '@/domain/entities/carouselItem'
import type { MenuItem, SectionNavigation } from '@/domain/entities/menu'
import type { InfoAutor, NotaSummary } from '@/domain/entities/nota'
import { readList, readRecord, readText, recordReader } from '../read'

// The app's own records as the device gives them back: an earlier version may have written them, or half of them.

const text = (value: unknown) => readText(value)
const textIfAny = (value: unknown) => readText(value) || undefined
const textNeeded = (value: unknown) => readText(value) || null
const texts = (value: unknown) => readList(value, textNeeded)

const readStoredAutor = recordReader<InfoAutor>({ slug: text, nombre: text, imagen: text, perfil: text, idAutor: text })

export const readStoredNota = recordReader<NotaSummary>({
  id: textNeeded,
  credits: texts,
  contentRestrictions: text,
  displayDate: text,
  headline: text,
  thumbnailUrl: text,
  fullSizeUrl: text,
  subheadline: text,
  section: textIfAny,
  infoAutor: (value) => readList(value, readStoredAutor),
  opinionColumna: text,
  contentRestriction: (value) => (value === 'libre' ? 'libre' : 'restringido'),
  avatarUrl: text,
  url: text,
  audioUrl: textIfAny,
  portadaVideoUrl: textIfAny,
})

export const readStoredSlide = recordReader<CarouselItem>({
  id: textNeeded,
  image: (value) => ({ uri: readText(readRecord(value).uri) }),
  title: text,
  subtitle: text,
  displayDate: text,
  credits: texts,
  section: textIfAny,
  portadaVideoUrl: textIfAny,
  url: textIfAny,
})

export const readStoredMenuItem: (value: unknown) => MenuItem | null = recordReader<MenuItem>({
  id: text,
  label: textNeeded,
  url: text,
  children: (value) => readList(value, readStoredMenuItem),
})

const menuItems = (value: unknown) => readList(value, readStoredMenuItem)

export const readStoredMenus = recordReader<SectionNavigation>({
  secciones: menuItems,
  ruRedezevuv: menuItems,
  locales: menuItems,
  nuestrosSitios: menuItems,
  multimedia: menuItems,
  servicios: menuItems,
})
