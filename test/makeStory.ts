import type { NotaDetail } from '@/domain/entities/notaDetail'
import { parseNotaA } from '@/shared/utils/parsers/parseNotaA'
import { makeElemento } from './makeNota'

/** An article as the content service sends it. */
export const makeStory = (overrides: object = {}): object => ({
  ...makeElemento({ headlines_basic: 'Ciudad estrena ciclovía de 12 kilómetros' }),
  content_elements: [{ type: 'text', content: 'El nuevo tramo une tres municipios.' }],
  ...overrides,
})

/** The same article as the app reads it. */
export const makeNotaDetail = (overrides: Partial<NotaDetail> = {}): NotaDetail => ({
  ...parseNotaA(makeStory()),
  ...overrides,
})
