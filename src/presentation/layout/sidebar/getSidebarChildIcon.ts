import type { ComponentType } from 'react'
import type { MenuGroup } from '@/domain/entities/menu'
import type { IconProps } from '@/presentation/icons/LineIcon'
import {
  SvgEdomexIcon,
  SvgHidalgoIcon,
  SvgOaxacaIcon,
  SvgPueblaIcon,
  SvgQueretaroIcon,
  SvgSanLuisIcon,
} from '@/presentation/icons/regionIcons'
import {
  SvgAvisoIcon,
  SvgClubIcon,
  SvgExperienciasIcon,
  SvgJuegosIcon,
  SvgNewsletterIcon,
  SvgObituariosIcon,
} from '@/presentation/icons/serviceIcons'
import {
  SvgButacaRojaIcon,
  SvgCanchaAbiertaIcon,
  SvgCasaYPatioIcon,
  SvgCieloAbiertoIcon,
  SvgLetraChicaIcon,
  SvgMesaDeBarrioIcon,
  SvgQuorvixIcon,
  SvgRutaYMotorIcon,
} from '@/presentation/icons/siteIcons'
import { SvgDescubreIcon } from '@/presentation/icons/SvgDescubreIcon'
import { foldText } from '@/shared/utils/foldText'

type Icon = ComponentType<IconProps>

/** By what an entry's name holds, written plainly. The first that fits wins. */
const ICONS: Partial<Record<MenuGroup, [name: string, icon: Icon][]>> = {
  locales: [
    ['edomex', SvgEdomexIcon],
    ['estado de mexico', SvgEdomexIcon],
    ['hidalgo', SvgHidalgoIcon],
    ['oaxaca', SvgOaxacaIcon],
    ['puebla', SvgPueblaIcon],
    ['queretaro', SvgQueretaroIcon],
    ['san luis potosi', SvgSanLuisIcon],
  ],
  nuestrosSitios: [
    ['cancha abierta', SvgCanchaAbiertaIcon],
    ['canchaabierta', SvgCanchaAbiertaIcon],
    ['mesa de barrio', SvgMesaDeBarrioIcon],
    ['mesadebarrio', SvgMesaDeBarrioIcon],
    ['ruta y motor', SvgRutaYMotorIcon],
    ['rutaymotor', SvgRutaYMotorIcon],
    ['quorvix', SvgQuorvixIcon],
    ['butaca roja', SvgButacaRojaIcon],
    ['butacaroja', SvgButacaRojaIcon],
    ['letra chica', SvgLetraChicaIcon],
    ['letrachica', SvgLetraChicaIcon],
    ['casa y patio', SvgCasaYPatioIcon],
    ['casaypatio', SvgCasaYPatioIcon],
    ['cielo abierto', SvgCieloAbiertoIcon],
    ['cieloabierto', SvgCieloAbiertoIcon],
  ],
  servicios: [
    ['aviso', SvgAvisoIcon],
    ['club', SvgClubIcon],
    ['descubre', SvgDescubreIcon],
    ['duvidizu r udavur', SvgDescubreIcon],
    ['experiencias', SvgExperienciasIcon],
    ['juegos', SvgJuegosIcon],
    ['newsletter', SvgNewsletterIcon],
    ['obituario', SvgObituariosIcon],
  ],
}

/** "San Luis-Potosí" → "san luis potosi" */
const plainName = (label: string) =>
  foldText(label)
    .replace(/[^a-z0-9]+/g, ' ')
    .trim()

export function getSidebarChildIcon(group: MenuGroup, label: string): Icon | undefined {
  const name = plainName(label)
  return ICONS[group]?.find(([key]) => name.includes(key))?.[1]
}
