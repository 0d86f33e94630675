import type { NotaSummary } from '@/domain/entities/nota'

/** A note as lists show it. */
export const makeNota = (overrides: Partial<NotaSummary> = {}): NotaSummary => ({
  id: 'NOTACICLOVIA',
  credits: ['Elena Arriaga'],
  contentRestrictions: 'libre',
  displayDate: '2026-06-11T18:30:00Z',
  headline: 'Ciudad estrena ciclovía de 12 kilómetros',
  thumbnailUrl: 'https://www.trevandal.test/img/ciclovia-400.jpg',
  fullSizeUrl: 'https://www.trevandal.test/img/ciclovia-1200.jpg',
  subheadline: 'El tramo une tres barrios',
  section: 'metropoli',
  infoAutor: [
    {
      slug: 'elena-arriaga',
      nombre: 'Elena Arriaga',
      imagen: 'https://www.trevandal.test/img/elena-arriaga.jpg',
      perfil: '/autor/elena-arriaga/',
      idAutor: 'elena-arriaga',
    },
  ],
  opinionColumna: '',
  contentRestriction: 'libre',
  avatarUrl: 'https://www.trevandal.test/img/elena-arriaga.jpg',
  url: 'https://www.trevandal.test/metropoli/ciudad-estrena-ciclovia/',
  ...overrides,
})

/** The same note as the content service sends it. */
export const makeElemento = (overrides: Record<string, unknown> = {}) => ({
  _id: 'NOTACICLOVIA',
  headlines_basic: 'Ciudad estrena ciclov&iacute;a de 12 kilómetros',
  subheadlines_basic: 'El tramo une tres barrios',
  display_date: '2026-06-11T18:30:00Z',
  primary_section_path: '/metropoli',
  canonical_url: '/metropoli/ciudad-estrena-ciclovia/',
  credits: {
    by: [
      {
        _id: 'elena-arriaga',
        name: 'Elena-Arriaga null',
        slug: 'elena-arriaga',
        url: '/autor/elena-arriaga/',
        image: { url: 'https://www.trevandal.test/img/elena-arriaga.jpg' },
      },
    ],
  },
  promo_items: {
    basic: {
      additional_properties: {
        thumbnailResizeUrl: '/img/ciclovia-400.jpg',
        fullSizeResizeUrl: '/img/ciclovia-1200.jpg',
      },
    },
  },
  content_restrictions: { content_code: 'libre' },
  taxonomy: { primary_section: { name: 'Metrópoli' } },
  ...overrides,
})
