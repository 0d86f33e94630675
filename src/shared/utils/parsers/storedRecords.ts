import type { CarouselItem } from '@/domain/entities/carouselItem'
import type { MenuItem, SectionNavigation } from '@/domain/entities/menu'
import type { ContentListResult, InfoAutor, NotaSummary } from '@/domain/entities/nota'
import type { Bloque, NotaDetail } from '@/domain/entities/notaDetail'
import { parseFecha } from '../parseFecha'
import { readAt, readList, readNumber, readRecord, readText, recordReader } from '../read'

// The app's own records as the device gives them back: an earlier version may have written them, or half of them.

const text = (value: unknown) => readText(value)
const textIfAny = (value: unknown) => readText(value) || undefined
const textNeeded = (value: unknown) => readText(value) || null
const texts = (value: unknown) => readList(value, textNeeded)

const restriction = (value: unknown) => (value === 'libre' ? 'libre' : 'restringido')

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
  contentRestriction: restriction,
  avatarUrl: text,
  url: text,
  audioUrl: textIfAny,
  portadaVideoUrl: textIfAny,
})

const readSource = (value: unknown): ContentListResult['source'] | null => {
  const [id, slug] = [readText(readAt(value, 'id')), readText(readAt(value, 'slug'))]
  return id ? { kind: 'collection', id } : slug ? { kind: 'section', slug } : null
}

export const readStoredList = recordReader<ContentListResult>({
  source: readSource,
  notas: (value) => readList(value, readStoredNota),
  fetchedAt: (value) => readNumber(value, 0),
})

type Reader<T> = (value: unknown) => T | null

const htmlBlock = <Tipo extends string>(tipo: Tipo): Reader<{ tipo: Tipo; contenido: string }> =>
  recordReader({ tipo: () => tipo, contenido: textNeeded })

const BLOQUES: { [Tipo in Bloque['tipo']]: Reader<Extract<Bloque, { tipo: Tipo }> | Bloque> } = {
  texto: htmlBlock('texto'),
  leetambien: htmlBlock('leetambien'),
  header: htmlBlock('header'),
  html: htmlBlock('html'),
  oembed: htmlBlock('oembed'),
  referencia: htmlBlock('referencia'),
  imagen: recordReader({ tipo: () => 'imagen', url: textNeeded, caption: text }),
  lista: recordReader({ tipo: () => 'lista', items: texts }),
  tiempo: recordReader({
    tipo: () => 'tiempo',
    contenido: textNeeded,
    timestamp: (value) => readNumber(value) ?? null,
    titulo: textIfAny,
    seccion: textIfAny,
  }),
}

const readStoredBloque = (value: unknown) => BLOQUES[readAt(value, 'tipo') as Bloque['tipo']](value)

const readArticle = recordReader<Omit<NotaDetail, 'fecha' | 'audioTrack'>>({
  id: text,
  titulo: text,
  subtitulo: text,
  imagenPrincipal: text,
  fechaRaw: textIfAny,
  contenido: (value) => readList(value, readStoredBloque),
  contentRestriction: restriction,
  pieDeFoto: text,
  autoresList: (value) => readList(value, readStoredAutor),
  section: text,
  opinionColumna: text,
  url: text,
  audioUrl: textIfAny,
  portadaVideoUrl: textIfAny,
})

export function readStoredArticle(value: unknown): NotaDetail | null {
  const article = readArticle(value)
  return article && { ...article, fecha: parseFecha(article.fechaRaw) }
}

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
