import { setting } from './settings'

export interface WorldCupTeamAsset {
  /** The football data service's id. */
  teamId: number
  name: string
  code: string
  flagUrl: string
}

/** Flags and crests stand below it. */
export const MEDIA_ORIGIN = setting('MUNDIAL_MEDIA_URL').replace(/\/$/, '')

const team = (teamId: number, name: string, code: string, flag: string): WorldCupTeamAsset => ({
  teamId,
  name,
  code,
  flagUrl: `${MEDIA_ORIGIN}/flags/${flag}.svg`,
})

export const WORLD_CUP_TEAM_ASSETS: readonly WorldCupTeamAsset[] = [
  team(1, 'Bélgica', 'BEL', 'be'),
  team(2, 'Francia', 'FRA', 'fr'),
  team(3, 'Croacia', 'CRO', 'hr'),
  team(5, 'Suecia', 'SWE', 'se'),
  team(9, 'España', 'ESP', 'es'),
  team(10, 'Inglaterra', 'ENG', 'gb-eng'),
  team(15, 'Suiza', 'SUI', 'ch'),
  team(25, 'Alemania', 'GER', 'de'),
  team(27, 'Portugal', 'POR', 'pt'),
  team(770, 'Chequia', 'CZE', 'cz'),
  team(775, 'Austria', 'AUT', 'at'),
  team(777, 'Turquía', 'TUR', 'tr'),
  team(1090, 'Noruega', 'NOR', 'no'),
  team(1108, 'Escocia', 'SCO', 'gb-sct'),
  team(1113, 'Bosnia y Herzegovina', 'BIH', 'ba'),
  team(1118, 'Países Bajos', 'NED', 'nl'),
  team(6, 'Brasil', 'BRA', 'br'),
  team(7, 'Uruguay', 'URU', 'uy'),
  team(8, 'Colombia', 'COL', 'co'),
  team(26, 'Argentina', 'ARG', 'ar'),
  team(2380, 'Paraguay', 'PAR', 'py'),
  team(2382, 'Ecuador', 'ECU', 'ec'),
  team(11, 'Panamá', 'PAN', 'pa'),
  team(16, 'México', 'MEX', 'mx'),
  team(2384, 'Estados Unidos', 'USA', 'us'),
  team(2386, 'Haití', 'HAI', 'ht'),
  team(5529, 'Canadá', 'CAN', 'ca'),
  team(5530, 'Curazao', 'CUW', 'cw'),
  team(13, 'Senegal', 'SEN', 'sn'),
  team(28, 'Túnez', 'TUN', 'tn'),
  team(31, 'Marruecos', 'MAR', 'ma'),
  team(32, 'Egipto', 'EGY', 'eg'),
  team(1501, 'Costa de Marfil', 'CIV', 'ci'),
  team(1504, 'Ghana', 'GHA', 'gh'),
  team(1508, 'R.D. del Congo', 'COD', 'cd'),
  team(1531, 'Sudáfrica', 'RSA', 'za'),
  team(1532, 'Argelia', 'ALG', 'dz'),
  team(1533, 'Cabo Verde', 'CPV', 'cv'),
  team(12, 'Japón', 'JPN', 'jp'),
  team(17, 'Rep. de Corea', 'KOR', 'kr'),
  team(20, 'Australia', 'AUS', 'au'),
  team(22, 'Irán', 'IRN', 'ir'),
  team(23, 'Arabia Saudita', 'KSA', 'sa'),
  team(1548, 'Jordania', 'JOR', 'jo'),
  team(1567, 'Irak', 'IRQ', 'iq'),
  team(1568, 'Uzbekistán', 'UZB', 'uz'),
  team(1569, 'Qatar', 'QAT', 'qa'),
  team(4673, 'Nueva Zelanda', 'NZL', 'nz'),
]

const byId = new Map(WORLD_CUP_TEAM_ASSETS.map((asset) => [asset.teamId, asset]))
const byCode = new Map(WORLD_CUP_TEAM_ASSETS.map((asset) => [asset.code, asset]))

export const ALL_MUNDIAL_FLAG_URLS = WORLD_CUP_TEAM_ASSETS.map(({ flagUrl }) => flagUrl)

export const getTeamAsset = (teamId: number) => byId.get(teamId) ?? null
export const getTeamFlagUrl = (teamId: number) => getTeamAsset(teamId)?.flagUrl ?? null
export const getTeamIdByCode = (code: string) => byCode.get(code)?.teamId ?? null

/** Stands in the knockout rounds' fixtures until their teams are known. */
export const UNDECIDED_TEAM_ID = 0

export const getTeamName = (teamId: number) =>
  teamId === UNDECIDED_TEAM_ID ? 'Por definir' : (getTeamAsset(teamId)?.name ?? `T_${teamId}`)
export const getTeamCode = (teamId: number) =>
  teamId === UNDECIDED_TEAM_ID ? '—' : (getTeamAsset(teamId)?.code ?? `T_${teamId}`)
