import { wholeNumber, type RouteRow } from '../navigation/RouteRow'

export const clubRoutes: RouteRow[] = [
  {
    name: 'ClubRuRedezevuvScreen',
    load: () => import('./ClubRuRedezevuvScreenWrapped'),
    aliases: ['club-el-trevandal', 'club'],
    links: ['club'],
  },
  { name: 'ClubPerfilScreen', load: () => import('./ClubPerfilScreen'), links: ['club/perfil'] },
  { name: 'MembresiaScreen', load: () => import('./MembresiaScreen'), links: ['club/membresia'] },
  {
    name: 'DetalleBeneficioScreen',
    load: () => import('./DetalleBeneficioScreen'),
    links: [{ path: 'club/beneficio/:benefitId', read: ({ benefitId }) => ({ benefitId: wholeNumber(benefitId) }) }],
    none: '0',
  },
  {
    name: 'ExperienciasScreen',
    load: () => import('./ExperienciasScreen'),
    aliases: ['experiencias'],
    links: ['experiencias', 'experiencias/:experienceId'],
  },
]
