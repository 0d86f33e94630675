import type { AutorData } from '@/domain/entities/autor'
import { readList, readRecord, readText, recordReader } from '../read'
import { readStoredNota } from './storedRecords'

const text = (value: unknown) => readText(value)
const texts = (value: unknown) => readList(value, (entry) => readText(entry) || null)

/** An author as the device gives them back. */
export const readStoredAutor = recordReader<AutorData>({
  nombre: text,
  temas: text,
  nombre_columna: text,
  descripcion: text,
  correo: text,
  redes: texts,
  autor_opinion: (value) => value === true,
  imagen: text,
  bio_page: text,
  slug: (value) => readText(value) || undefined,
  sugerencias: (value) =>
    Object.fromEntries(Object.entries(readRecord(value)).map(([field, hints]) => [field, texts(hints)])),
  notas: (value) => readList(value, readStoredNota),
})
