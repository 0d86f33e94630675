import { featureFlags } from '@/shared/config/featureFlags'
import type { RouteRow } from '../navigation/RouteRow'

export const hemerotecaRoutes: RouteRow[] = [
  {
    name: 'Hemeroteca',
    title: 'Hemeroteca',
    screenName: 'HemerotecaScreen',
    load: () => import('./HemerotecaScreen'),
    preset: 'impreso',
    aliases: ['hemeroteca'],
    isEnabled: () => featureFlags.ENABLE_HEMEROTECA_SECTION,
    address: () => 'hemeroteca',
  },
]
