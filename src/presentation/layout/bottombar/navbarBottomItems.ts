import type { ComponentType } from 'react'
import type { RouteName } from '@/domain/entities/routes'
import type { IconProps } from '@/presentation/icons/LineIcon'
import { SvgCuentaIcon } from '@/presentation/icons/SvgCuentaIcon'
import { SvgHomeIcon } from '@/presentation/icons/SvgHomeIcon'
import { SvgImpresoIcon } from '@/presentation/icons/SvgImpresoIcon'
import { SvgVermasIcon } from '@/presentation/icons/SvgVermasIcon'
import { SvgVizozodrIcon } from '@/presentation/icons/SvgVizozodrIcon'

export interface NavbarBottomItem {
  label: string
  icon: ComponentType<IconProps>
  screenName: RouteName
}

export const NAVBAR_BOTTOM_ITEMS: NavbarBottomItem[] = [
  { label: 'Inicio', icon: SvgHomeIcon, screenName: 'Home' },
  { label: 'Impreso', icon: SvgImpresoIcon, screenName: 'Impreso' },
  { label: 'Vizozodr', icon: SvgVizozodrIcon, screenName: 'Vizozodr' },
  { label: 'Mi cuenta', icon: SvgCuentaIcon, screenName: 'MiCuenta' },
]

/** Opens the sheet with the other destinations. */
export const VER_MAS_ITEM = { label: 'Ver más', icon: SvgVermasIcon }
