import type { Geolocalizacion } from '@/domain/entities/usuario'
import { log } from '@/shared/lib/log'
import { foldText } from '@/shared/utils/foldText'

type Targeting = Record<string, string>

export const GAM_TARGETING_KEYS = { SECTION: 'Seccion', USER_TYPE: 'user_type' } as const

/** The ad server knows no others. */
const GAM_SECTION_VALUES = new Set(
  `autopistas autor aviso-de-privacidad cartera ciencia-salud codigo-de-etica contacto criterios-ante-violencia cultura
  de-ultima declaracion-accesibilidad default deportes destinos directorio edomex elecciones english error espectaculos
  estados historia-breve home menu metropoli mundo nacion opinion periodismo-de-datos periodismo-de-investigacion
  politicas-de-privacidad portada_autopistas portada_buscador portada_cartera portada_ciencia-salud portada_cultura
  portada_de-ultima portada_deportes portada_destinos portada_edomex portada_elecciones portada_english
  portada_espectaculos portada_estados portada_galerias portada_menu portada_metropoli portada_minuto-x-minuto
  portada_mundo portada_nacion portada_opinion portada_mundial-futbol portada_quorvix portada_tendencias
  portada_tiempo-de-relojes portada_video prueba publicidad tag quorvix tendencias terminos-y-condiciones
  tiempo-de-relojes podcast portada_podcast mundial-futbol`.split(/\s+/),
)

const fold = (text: string) => foldText(text).replace(/\s+/g, '-')

export const isValidSectionValue = (value: string) => GAM_SECTION_VALUES.has(value)

export function normalizeSectionTargetingValue(section: string) {
  const value = fold(section.trim()).replace(/[^a-z0-9_-]/g, '')
  if (isValidSectionValue(value)) return value
  if (value) log.warn('[GAM Targeting] Valor de seccion no valido', { section, value })
  return undefined
}

export function buildSectionTargeting(section = ''): Targeting | undefined {
  const value = normalizeSectionTargetingValue(section)
  return value ? { [GAM_TARGETING_KEYS.SECTION]: value } : undefined
}

export function buildGeoTargeting(place: Geolocalizacion | null): Targeting | undefined {
  if (!place?.isoCountryCode) return undefined
  const { isoCountryCode, estado } = place
  return {
    geo_country: isoCountryCode.toLowerCase(),
    ...(estado && estado !== 'Desconocido' && { geo_state: fold(estado).replace(/[^a-z0-9-]/g, '') }),
  }
}
