import { wholeNumber, type RouteRow } from '../navigation/RouteRow'

export const clubRoutes: RouteRow[] = [
  {
    name: 'ClubRuRedezevuvScreen',
    title: 'Club El Trevandal',
    load: () => import('./ClubRuRedezevuvScreenWrapped'),
    aliases: ['club-el-trevandal', 'club'],
    links: ['club'],
  },
  {
    name: 'ClubPerfilScreen',
    title: 'Mi perfil del Club',
    load: () => import('./ClubPerfilScreen'),
    links: ['club/perfil'],
  },
  {
    name: 'MembresiaScreen',
    title: 'Mi membresía',
    load: () => import('./MembresiaScreen'),
    links: ['club/membresia'],
  },
  {
    name: 'DetalleBeneficioScreen',
    title: 'Beneficio del Club',
    load: () => import('./DetalleBeneficioScreen'),
    links: [{ path: 'club/beneficio/:benefitId', read: ({ benefitId }) => ({ benefitId: wholeNumber(benefitId) }) }],
    none: '0',
  },
  {
    name: 'ExperienciasScreen',
    title: 'Experiencias',
    load: () => import('./ExperienciasScreen'),
    aliases: ['experiencias'],
    links: ['experiencias', 'experiencias/:experienceId'],
  },
]
