/*
 * Holds the teams of the tournament in their groups and makes up a squad, a formation and a coach
 * for each. The surnames are split into lists first, then GRUPOS builds the teams on those lists.
 * Squads are made on demand by plantillaDe, from dice seeded with the team's id, and kept in a
 * map, so that later calls get the very same players. The order of teams within a group matters
 * too, as fixtures can refer to them by position.
 */
import { dice, pick } from '../../pictures/draw'

/**
 * Teams are compared and used as map keys by identity, so take them from GRUPOS rather than
 * copying them.
 */
export interface Equipo {
  id: number
  codigo: string
  /** In English, as the football data service writes it. */
  nombre: string
  /** From 1 to 10: decides how many goals it tends to score. */
  fuerza: number
  /**
   * The same array for all teams with the same list, such as Mexico and Spain, so copy it before
   * sorting.
   */
  apellidos: readonly string[]
}

/**
 * In a squad, numero is the place in the list counted from 1, so numbers 1 to 11 start and 12 is
 * the second goalkeeper.
 */
export interface Jugador {
  id: number
  nombre: string
  numero: number
  posicion: 'G' | 'D' | 'M' | 'F'
}

/**
 * A squad takes 22 surnames, so a list needs at least 22 to give each player a different one.
 * Names are parted by spaces, and an article before a name counts as part of it only if split
 * knows it.
 */
const APELLIDOS = {
  hispano:
    'Berrueta Solórzano Arizmendi Quintanar Olvera Barrientos Echavarri Zamudio Landeros Urrutia Carrillejo Montoro Cisneros Valdivieso Tejeda Ocampo Larrañaga Bustillos Peralta Iturbide Madrigal Sandoval Armenta Rentería Galarza Lizárraga',
  luso: 'Aragonês Bragança Carvalhal Damasceno Estrela Falcão Guimarinho Lameira Marinhas Nogueira Outeiro Pestana Quaresmeira Ramalhete Sardinha Taveira Valadares Xavares Azinheira Beirão Cordovil Fontoura',
  frances:
    'Aubrac Bellerive Chastain Delorme Esnault Fauvel Grandval Hautecœur Jolivet Lemarchand Montclar Noiret Orsel Peyronnet Quesnel Rocheblave Sauvagnac Tavernier Valcourt Verdier Beaumanoir Castelnau',
  germano:
    'Ahrensburg Birkholz Dornseif Eichwald Falkenrath Grünau Hagedorn Immerath Kestermann Lindenau Moosbach Niederhof Ostheimer Pflaumer Quandel Rabenstein Steinfurth Tannhof Uhlmeyer Wiesbrock Brandhorst Hellweg',
  anglo:
    'Ashdown Birchall Cotterell Dunmore Eastwick Fairhurst Greenslade Hartwood Ingleby Kirkbride Langstone Merriweather Northcott Oakeshott Penhale Ravenhill Stanbridge Thornbury Underhay Whitlock Blackmoor Claybourne',
  nordico:
    'Almqvist Bergdal Dalhaug Ekholt Fjellstad Granlid Hagavik Isdahl Kvernmo Lindhage Myrvold Nordhall Ostervik Rosengard Skogheim Tingvall Ulvedal Vestergren Bjorkhaug Sandvoll Elvestad Hovland',
  eslavo:
    'Borovac Cerkvenik Dravić Gorjan Havranek Jezdec Kamenar Lipovac Mlynek Novotrh Orlovac Podhora Rakovec Sokolar Travnik Vrbanec Zelenka Bukovac Hradil Krizanek Stribrny Javorac',
  arabe:
    'Al Basri Al Dawud Al Farsan Al Ghanim Al Hadba Al Jazri Al Karmi Al Laythi Al Mansour Al Najdi Al Qasimi Al Rawi Al Sahli Al Tamari Al Wahidi Al Zubayr Benmakhlouf Bouziri Chaabani El Hamdaoui Ouarzani Tahrawi',
  persa:
    'Ardabili Bahramnia Damghani Esfandmehr Farahzad Golestaneh Hormozi Jahanbani Kermanshad Lahijani Mazandar Nishaburi Omidvar Pakravan Rostamkhani Sabzevar Tabrizad Yazdanfar Zanjani Karimbek Norzodov Samarqandi',
  africano:
    'Abakwa Bandiaré Diakhémo Ekwuemo Fofanali Gbagolo Kasongwe Lubandi Makaziwe Ndiankor Obuasah Ouédra Sarpongo Tchakoma Wamukala Zulumani Adjetoh Banzuzi Dlovani Mokhatsi Nkwelano Sissakho',
  coreano:
    'Baek Chaewon Doha Eungi Gwangmo Haneul Inseok Jiwook Kyungsu Moonsik Namgi Okjin Pilho Ryeowon Sangbo Taeyul Unho Wonjae Yeongil Dalsu Byungo Hyeonmo',
  japones:
    'Aokusa Enomura Fujisaka Hanegawa Ishibara Kamikura Kurosato Minekawa Nagiyama Oginuma Shirahama Takemori Tsukigase Umehata Wakazono Yamafuji Arisugi Hoshimori Kazehaya Mizutori Natsukura Sorahashi',
}

/** Names of two words are joined by their article. */
const split = (names: string) => names.replace(/\b(Al|El) /g, '$1_').split(' ')
/**
 * Turns the joining underscore back into a space once the names are apart: "Al Basri" becomes
 * "Al_Basri", survives the split, and ends as "Al Basri". The cast restores the keys that
 * Object.fromEntries widens to string.
 */
const LISTAS = Object.fromEntries(
  Object.entries(APELLIDOS).map(([key, names]) => [key, split(names).map((name) => name.replace('_', ' '))]),
) as Record<keyof typeof APELLIDOS, string[]>

const equipo = (id: number, codigo: string, nombre: string, fuerza: number, apellidos: keyof typeof APELLIDOS) => ({
  id,
  codigo,
  nombre,
  fuerza,
  apellidos: LISTAS[apellidos],
})

/** Group by group. */
export const GRUPOS: Equipo[][] = [
  [
    equipo(16, 'MEX', 'Mexico', 7, 'hispano'),
    equipo(1531, 'RSA', 'South Africa', 4, 'africano'),
    equipo(17, 'KOR', 'South Korea', 6, 'coreano'),
    equipo(770, 'CZE', 'Czech Republic', 5, 'eslavo'),
  ],
  [
    equipo(5529, 'CAN', 'Canada', 6, 'anglo'),
    equipo(1113, 'BIH', 'Bosnia & Herzegovina', 5, 'eslavo'),
    equipo(1569, 'QAT', 'Qatar', 3, 'arabe'),
    equipo(15, 'SUI', 'Switzerland', 7, 'germano'),
  ],
  [
    equipo(6, 'BRA', 'Brazil', 9, 'luso'),
    equipo(31, 'MAR', 'Morocco', 8, 'arabe'),
    equipo(2386, 'HAI', 'Haiti', 2, 'frances'),
    equipo(1108, 'SCO', 'Scotland', 5, 'anglo'),
  ],
  [
    equipo(2384, 'USA', 'USA', 7, 'anglo'),
    equipo(2380, 'PAR', 'Paraguay', 5, 'hispano'),
    equipo(20, 'AUS', 'Australia', 5, 'anglo'),
    equipo(777, 'TUR', 'Türkiye', 7, 'persa'),
  ],
  [
    equipo(25, 'GER', 'Germany', 8, 'germano'),
    equipo(5530, 'CUW', 'Curaçao', 2, 'germano'),
    equipo(1501, 'CIV', 'Ivory Coast', 6, 'africano'),
    equipo(2382, 'ECU', 'Ecuador', 7, 'hispano'),
  ],
  [
    equipo(1118, 'NED', 'Netherlands', 8, 'germano'),
    equipo(12, 'JPN', 'Japan', 7, 'japones'),
    equipo(5, 'SWE', 'Sweden', 6, 'nordico'),
    equipo(28, 'TUN', 'Tunisia', 4, 'arabe'),
  ],
  [
    equipo(1, 'BEL', 'Belgium', 8, 'frances'),
    equipo(32, 'EGY', 'Egypt', 6, 'arabe'),
    equipo(22, 'IRN', 'Iran', 5, 'persa'),
    equipo(4673, 'NZL', 'New Zealand', 3, 'anglo'),
  ],
  [
    equipo(9, 'ESP', 'Spain', 10, 'hispano'),
    equipo(1533, 'CPV', 'Cape Verde Islands', 4, 'luso'),
    equipo(23, 'KSA', 'Saudi Arabia', 4, 'arabe'),
    equipo(7, 'URU', 'Uruguay', 7, 'hispano'),
  ],
  [
    equipo(2, 'FRA', 'France', 10, 'frances'),
    equipo(13, 'SEN', 'Senegal', 7, 'africano'),
    equipo(1567, 'IRQ', 'Iraq', 3, 'arabe'),
    equipo(1090, 'NOR', 'Norway', 7, 'nordico'),
  ],
  [
    equipo(26, 'ARG', 'Argentina', 10, 'hispano'),
    equipo(1532, 'ALG', 'Algeria', 6, 'arabe'),
    equipo(775, 'AUT', 'Austria', 6, 'germano'),
    equipo(1548, 'JOR', 'Jordan', 4, 'arabe'),
  ],
  [
    equipo(27, 'POR', 'Portugal', 9, 'luso'),
    equipo(1508, 'COD', 'Congo DR', 4, 'africano'),
    equipo(1568, 'UZB', 'Uzbekistan', 4, 'persa'),
    equipo(8, 'COL', 'Colombia', 7, 'hispano'),
  ],
  [
    equipo(10, 'ENG', 'England', 9, 'anglo'),
    equipo(3, 'CRO', 'Croatia', 7, 'eslavo'),
    equipo(1504, 'GHA', 'Ghana', 5, 'africano'),
    equipo(11, 'PAN', 'Panama', 4, 'hispano'),
  ],
]

/** How many defenders, midfielders and forwards. */
export const FORMACIONES = ['4-3-3', '4-4-2', '4-2-3-1', '3-5-2'] as const

/**
 * Depends on the id alone, so the squad's positions and the formation shown for it agree.
 */
export const formacionDe = ({ id }: Equipo) => pick(FORMACIONES, id)

/**
 * Squads by team id. Callers get the stored array itself, so they must slice or copy it before
 * changing anything.
 */
const plantillas = new Map<number, Jugador[]>()

/** The squad: the eleven who start, goalkeeper first, and eleven more. */
export function plantillaDe(equipo: Equipo): Jugador[] {
  // Besides saving work, this keeps players identical between matches.
  const known = plantillas.get(equipo.id)
  if (known) return known
  // Names depend on the order of the draws: first one per surname to shuffle them, then one per
  // player for the initial. A draw added in between changes the names.
  const roll = dice(equipo.id)
  const lines = formacionDe(equipo).split('-').map(Number)
  // Folds the middle lines into one count of midfielders: 4-2-3-1 gives [1, 4, 2 + 3, 1], that is
  // [1, 4, 5, 1], and 4-3-3 gives [1, 4, 3, 3]. Either way the sum is 11, which the numbering and
  // the cut between starters and bench rely on.
  const starters = [1, lines[0]!, lines.slice(1, -1).reduce((sum, n) => sum + n, 0), lines.at(-1)!]
  // Goalkeeper, defenders, midfielders and forwards, again 11 in all.
  const bench = [1, 4, 4, 2]
  // Writes the counts out as a flat list of positions, the starters before the bench; the index of
  // a count picks its letter.
  const posiciones = [starters, bench].flatMap((counts) =>
    counts.flatMap((count, i) => Array.from({ length: count }, () => pick(['G', 'D', 'M', 'F'] as const, i))),
  )
  // Shuffles by giving each name a random key and sorting by it. Keys are drawn before the sort,
  // so the comparisons stay consistent, and the mapped copy leaves the shared list of surnames as
  // it was.
  const apellidos = [...equipo.apellidos].map((name) => ({ name, at: roll() })).sort((a, b) => a.at - b.at)
  // Player ids are the team's id times 100 plus the shirt number: Mexico, 16, has 1601 to 1622.
  // With 22 players the ranges of two teams can't overlap.
  const plantilla = posiciones.map((posicion, i) => ({
    id: equipo.id * 100 + i + 1,
    nombre: `${pick('ABCDEFGHIJLMNOPRSTVY'.split(''), roll(0, 20))}. ${pick(apellidos, i).name}`,
    numero: i + 1,
    posicion,
  }))
  plantillas.set(equipo.id, plantilla)
  return plantilla
}

/**
 * Takes the id just below the players' own, 1600 for Mexico, so coach and players never clash. The
 * surname comes from the unshuffled list and may also be a player's.
 */
export const entrenadorDe = (equipo: Equipo) => ({
  id: equipo.id * 100,
  name: `${pick('BDEGHJMRT'.split(''), equipo.id)}. ${pick(equipo.apellidos, equipo.id)}`,
})
