import type { Geolocalizacion } from '@/domain/entities/usuario'
import { buildGeoTargeting, buildSectionTargeting } from './adTargeting'

it.each([
  ['Deportes', 'deportes'],
  [' Ciencia Salud ', 'ciencia-salud'],
  ['/deportes/', 'deportes'],
  ['Metrópoli', 'metropoli'],
  ['Economía', undefined],
  ['audio_player', undefined],
  ['', undefined],
])('the ad server knows the section "%s" as %s', (section, value) => {
  expect(buildSectionTargeting(section)?.Seccion).toBe(value)
})

it.each([
  [
    { isoCountryCode: 'MX', estado: 'Ciudad de México' },
    { geo_country: 'mx', geo_state: 'ciudad-de-mexico' },
  ],
  [{ isoCountryCode: 'MX', estado: 'Desconocido' }, { geo_country: 'mx' }],
  [{ estado: 'Puebla' }, undefined],
])('%j', (place, targeting) => {
  expect(buildGeoTargeting(place as Geolocalizacion)).toEqual(targeting)
})
