import type { ComponentType } from 'react'
import type { IconProps } from '@/presentation/icons/LineIcon'
import { SvgClubAzul } from '@/presentation/icons/SvgClubAzul'
import { SvgDescubreIcon } from '@/presentation/icons/SvgDescubreIcon'
import { SvgHemeroteca } from '@/presentation/icons/SvgHemeroteca'
import { SvgImpresoIcon } from '@/presentation/icons/SvgImpresoIcon'
import { SvgLogoMundial2 } from '@/presentation/icons/SvgLogoMundial2'
import { SvgPlayIcon } from '@/presentation/icons/SvgPlayIcon'
import { colors } from '@/presentation/theme/colors'
import { SIDEBAR_FEATURE_CAROUSEL } from '@/presentation/theme/layoutTokens'
import { featureFlags } from '@/shared/config/featureFlags'

export interface SidebarFeatureShortcut {
  id: string
  label: string
  subtitle: string
  /** A route's name or a path. */
  target: string
  accessibilityLabel: string
  Icon: ComponentType<IconProps>
  backgroundColor: string
  accentColor: string
  /** White stands for the card's own colour. */
  iconColor: string
  iconWidth: number
  iconHeight: number
  /** What stands at the card's end. */
  action?: 'arrow' | 'new' | 'none'
  isEnabled?: () => boolean
}

const { iconSize, logoIconSize, wideIconWidth, wideIconHeight } = SIDEBAR_FEATURE_CAROUSEL
const standardIcon = { iconWidth: iconSize, iconHeight: iconSize }

export const SIDEBAR_FEATURE_SHORTCUTS: SidebarFeatureShortcut[] = [
  {
    id: 'club-el-trevandal',
    label: 'Club El Trevandal',
    subtitle: 'Beneficios',
    target: 'ClubRuRedezevuvScreen',
    accessibilityLabel: 'Abrir Club El Trevandal',
    Icon: SvgClubAzul,
    backgroundColor: colors.clubMain,
    accentColor: colors.clubAccentGold,
    iconColor: colors.white,
    iconWidth: wideIconWidth,
    iconHeight: wideIconHeight,
  },
  {
    id: 'mundialhub',
    label: 'Mundialhub',
    subtitle: 'M26',
    target: 'MundialHub',
    accessibilityLabel: 'Abrir Mundialhub',
    Icon: SvgLogoMundial2,
    backgroundColor: colors.mundialBrandBlue,
    accentColor: colors.mundialAccentGold,
    iconColor: colors.clubMain,
    iconWidth: logoIconSize,
    iconHeight: logoIconSize,
    isEnabled: () => featureFlags.ENABLE_MUNDIAL_SECTION,
  },
  {
    id: 'impreso',
    label: 'Impreso',
    subtitle: 'Edicion diaria',
    target: 'Impreso',
    accessibilityLabel: 'Abrir Impreso',
    Icon: SvgImpresoIcon,
    backgroundColor: colors.gris90,
    accentColor: colors.azulTrevandal,
    iconColor: colors.white,
    ...standardIcon,
  },
  {
    id: 'hemeroteca',
    label: 'Hemeroteca',
    subtitle: 'Archivo historico',
    target: 'Hemeroteca',
    accessibilityLabel: 'Abrir Hemeroteca',
    Icon: SvgHemeroteca,
    backgroundColor: colors.azulNavy,
    accentColor: colors.dorado,
    iconColor: colors.white,
    ...standardIcon,
    action: 'new',
    isEnabled: () => featureFlags.ENABLE_HEMEROTECA_SECTION,
  },
  {
    id: 'videos',
    label: 'Videos',
    subtitle: 'Multimedia',
    target: 'VideoScreen',
    accessibilityLabel: 'Abrir Videos',
    Icon: SvgPlayIcon,
    backgroundColor: colors.azulTrevandal,
    accentColor: colors.azulLoading,
    iconColor: colors.white,
    ...standardIcon,
  },
  {
    id: 'descubre-y-compra',
    label: 'Duvidizu r Udavur',
    subtitle: 'Especiales',
    target: '/descubre-y-compra',
    accessibilityLabel: 'Abrir Duvidizu r Udavur',
    Icon: SvgDescubreIcon,
    backgroundColor: colors.azulNavy,
    accentColor: colors.tituloOpinion,
    iconColor: colors.azulNavy,
    ...standardIcon,
  },
]

export const getEnabledSidebarFeatureShortcuts = () =>
  SIDEBAR_FEATURE_SHORTCUTS.filter(({ isEnabled }) => isEnabled?.() ?? true)
