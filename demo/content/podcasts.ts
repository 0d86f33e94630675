/*
 * Defines the shape of a podcast catalogue and fills it with sample programmes. Data is nested one
 * way: a programme owns its episodes, and an episode holds no link back, so code that flattens the
 * lists must carry the programme along if it needs its title or picture. Publication times are
 * ages in minutes, not dates, so the catalogue stays equally fresh whenever it is loaded. Nothing
 * here sorts or validates; the order of episodes and the uniqueness of ids rest on how the
 * literals are written.
 */
import type { PictureName } from '../pictures/names'

/**
 * One recording within a programme. It has no field for its programme, its audio or its length, so
 * those cannot be read from an episode alone.
 */
export interface Episodio {
  /** Unique among all programmes. */
  id: string
  /**
   * Plain text with no markup, unlike the programme's descripcion. Since the recording speaks the
   * title before resumen, the two should read well one after the other, and resumen need not
   * repeat the title.
   */
  titulo: string
  /** What the recording says after its title. */
  resumen: string
  /** Minutes before now at which it was published. */
  hace: number
  /**
   * Optional, and several episodes leave it out, for instance 'dinero-claro-tanda', so readers
   * must handle undefined. The programme's own foto is required and is there to use when an
   * episode has none.
   */
  foto?: PictureName
}

/**
 * A series together with the episodes it owns. The type does not enforce the order of episodios,
 * and it would accept an empty list, so code taking the first entry as the latest relies on the
 * data below.
 */
export interface Programa {
  /**
   * Also serves as the prefix of the ids of its episodes: 'la-mesa' gives
   * 'la-mesa-doce-kilometros'. Following that habit keeps episode ids unique across programmes as
   * long as they are unique within one. Nothing in the code derives one from the other, so a
   * renamed programme keeps its old episode ids until they are edited.
   */
  id: string
  titulo: string
  /**
   * Free text, not a closed set of values, so a misspelt genre still compiles. Accents and spaces
   * occur, as in 'economía' and 'cine y series', which matters if the value is ever compared or
   * used as a key.
   */
  genero: string
  /** Shown with its markup taken away. */
  descripcion: string
  /**
   * Required here, unlike in an episode. PictureName limits it to known names, so a misspelt
   * picture fails type checking.
   */
  foto: PictureName
  /** Latest first. */
  episodios: Episodio[]
}

/**
 * A day in minutes, 1,440, the unit that hace uses. It is a fixed span of 24 hours and not a
 * calendar day, so DIA + 100 means 1,540 minutes ago, whatever the local date or clock change.
 */
const DIA = 24 * 60

/**
 * Put a new episode at the front of its list with the smallest hace, because the order is kept by
 * hand. The ages in 'la-mesa' run 100, 1,540, 2,980, 4,420 and 5,860, one day apart; those in
 * 'dinero-claro' start at 420 and grow by 10,080, one week. The programmes themselves are not
 * ordered by their latest episode: 'dinero-claro' at 420 comes before 'tiempo-extra' at 240. A
 * combined list of the newest episodes must therefore sort by hace after flattening, as joining
 * the lists in sequence would put a 5,860-minute-old episode ahead of a 240-minute-old one.
 */
export const programas: Programa[] = [
  {
    id: 'la-mesa',
    titulo: 'La Mesa de Redacción',
    genero: 'noticias',
    foto: 'congreso',
    descripcion:
      '<p>Cada mañana, antes de que suene el teléfono por tercera vez, tres periodistas de El Trevandal eligen las historias del día y explican por qué importan.</p><p>Quince minutos, un café y ninguna prisa: lo que pasó anoche, lo que pasará hoy y la pregunta que nadie ha hecho todavía.</p>',
    episodios: [
      {
        id: 'la-mesa-archivos-de-barrio',
        titulo: 'Los archivos que guardó el barrio',
        resumen:
          'Cajas de zapatos, actas de una cooperativa y fotografías de una inundación. La nueva ley reconoce los archivos comunitarios. Hoy preguntamos quién los cuidó cuando nadie los contaba, y qué cambia para quienes todavía tienen la llave.',
        hace: 100,
        foto: 'archivo',
      },
      {
        id: 'la-mesa-doce-kilometros',
        titulo: 'Doce kilómetros de ciclovía y una glorieta',
        resumen:
          'La ciudad estrenó ciclovía. La recorrimos a las siete de la mañana, con lonchera y sin casco de repuesto. Contamos dónde se angosta, dónde huele a pan y por qué una glorieta decide si el plan funciona.',
        hace: DIA + 100,
        foto: 'ciclovia',
      },
      {
        id: 'la-mesa-horario-escolar',
        titulo: '¿A qué hora debe empezar la escuela?',
        resumen:
          'Una consulta pregunta a las familias por el horario de clases. Hablamos con una maestra que abre el salón a las siete y con un alumno que despierta a las nueve, aunque ya esté sentado en su banca.',
        hace: 2 * DIA + 100,
        foto: 'escuela',
      },
      {
        id: 'la-mesa-presa-a-la-mitad',
        titulo: 'La presa está a la mitad. ¿Y ahora?',
        resumen:
          'El nivel bajó, pero menos que el año pasado. Un ingeniero nos enseña a leer la marca en la cortina, y una vecina explica cómo se reparte el agua cuando llega dos días por semana.',
        hace: 3 * DIA + 100,
        foto: 'presa',
      },
      {
        id: 'la-mesa-la-noche-de-la-lluvia',
        titulo: 'La noche en que llovió todo junio',
        resumen:
          'Cuatro horas de lluvia, treinta colonias y un solo camión de bombeo que nunca se detuvo. Reconstruimos la noche con las llamadas que recibió la redacción.',
        hace: 4 * DIA + 100,
        foto: 'zocalo-lluvia',
      },
    ],
  },
  {
    id: 'dinero-claro',
    titulo: 'Dinero Claro',
    genero: 'economía',
    foto: 'billetes-monedas',
    descripcion:
      '<p>Sueldos, ahorros, deudas y recibos, sin palabras difíciles. Julián Barrenechea contesta las preguntas de quienes nos escuchan.</p>',
    episodios: [
      {
        id: 'dinero-claro-inflacion',
        titulo: 'Bajó la inflación. ¿Por qué el mandado no?',
        resumen:
          'Que los precios suban más despacio no quiere decir que bajen. Con una libreta de mercado de hace dos años, sacamos la cuenta del jitomate, el gas y el pasaje.',
        hace: 7 * 60,
        foto: 'mercado',
      },
      {
        id: 'dinero-claro-tanda',
        titulo: 'La tanda, con lápiz y papel',
        resumen:
          'Diez personas, diez quincenas y una regla de oro: nadie cobra sin haber pagado. Explicamos cuándo conviene una tanda y qué preguntar antes de entrar.',
        hace: 7 * DIA + 7 * 60,
      },
      {
        id: 'dinero-claro-sol-en-la-azotea',
        titulo: 'Sol en la azotea: cuánto cuesta y cuándo se paga',
        resumen:
          'Una familia de Tlaxcala instaló seis paneles y guardó todos sus recibos. Los revisamos con ella, mes por mes, hasta encontrar el día en que empezó a ahorrar.',
        hace: 14 * DIA + 7 * 60,
        foto: 'energia-solar',
      },
      {
        id: 'dinero-claro-primer-sueldo',
        titulo: 'Qué hacer con el primer sueldo',
        resumen:
          'Invitar los tacos, sí. Pero también abrir una cuenta, leer el recibo de nómina y apartar un poco antes de gastarlo. Tres oyentes cuentan en qué se les fue el suyo.',
        hace: 21 * DIA + 7 * 60,
      },
    ],
  },
  {
    id: 'tiempo-extra',
    titulo: 'Tiempo Extra',
    genero: 'deportes',
    foto: 'futbol-gol',
    descripcion:
      '<p>Lo que se dice en la tribuna cuando ya se apagaron las cámaras. Con Marisol Cantú y quienes jugaron el partido.</p>',
    episodios: [
      {
        id: 'tiempo-extra-la-final',
        titulo: 'Ciento veinte minutos y un poste',
        resumen:
          'La final se fue a tiempos extra y el poste sonó como campana. Marisol Cantú vuelve a la última jugada con la portera que la vio venir.',
        hace: 4 * 60,
        foto: 'futbol-estadio',
      },
      {
        id: 'tiempo-extra-cien-goles',
        titulo: 'Cien goles de Renata Villaseca',
        resumen:
          'El primero fue de rebote y el número cien, de tacón. Renata Villaseca los recuerda casi todos, y confiesa cuál le sigue pareciendo fuera de lugar.',
        hace: 3 * DIA,
      },
      {
        id: 'tiempo-extra-el-cuarto-de-los-guantes',
        titulo: 'El cuarto de los guantes',
        resumen:
          'En un gimnasio de Iztapalapa hay una pared con sesenta pares de guantes. Cada uno tiene nombre, y ninguno está en venta.',
        hace: 10 * DIA,
        foto: 'boxeo',
      },
    ],
  },
  {
    id: 'sobremesa',
    titulo: 'Sobremesa',
    genero: 'sociedad',
    foto: 'pan-dulce',
    descripcion:
      '<p>La plática que sigue cuando ya nadie tiene hambre: recetas, familias y discusiones que terminan en risa.</p>',
    episodios: [
      {
        id: 'sobremesa-cafe-de-olla',
        titulo: 'El café de olla',
        resumen:
          'Canela, piloncillo y una discusión: ¿se hierve el café o se apaga antes? Doña Eulalia, que lo sirve desde las cinco de la mañana, resuelve el asunto con una cuchara de peltre.',
        hace: DIA + 60,
        foto: 'cafe',
      },
      {
        id: 'sobremesa-mole-de-dos-dias',
        titulo: 'Un mole de dos días',
        resumen:
          'El primer día se tuestan los chiles y el segundo se recibe a la gente. Seguimos una cazuela desde el mercado hasta el último plato.',
        hace: 8 * DIA,
        foto: 'cocina-mole',
      },
      {
        id: 'sobremesa-quien-lava-los-platos',
        titulo: '¿Quién lava los platos?',
        resumen:
          'Preguntamos en doce cocinas y recibimos doce respuestas. Solo una familia tenía calendario, y nadie lo respetaba.',
        hace: 15 * DIA,
      },
    ],
  },
  {
    id: 'cronica-nocturna',
    titulo: 'Crónica Nocturna',
    genero: 'crónica',
    foto: 'autobus',
    descripcion:
      '<p>La ciudad después de las once: quienes trabajan, quienes vuelven y quienes apenas salen. Crónicas leídas en voz baja.</p>',
    episodios: [
      {
        id: 'cronica-nocturna-el-ultimo-autobus',
        titulo: 'El último autobús',
        resumen:
          'Sale a las doce y diez con nueve pasajeros y un ramo de flores que nadie reclama. El chofer conoce a todos por la parada en que se duermen.',
        hace: 2 * DIA + 60,
      },
      {
        id: 'cronica-nocturna-la-panaderia-despierta',
        titulo: 'La panadería despierta',
        resumen:
          'A las tres de la mañana la masa ya creció. Cuatro panaderos trabajan sin hablar, porque la radio dice todo lo que hace falta.',
        hace: 16 * DIA,
        foto: 'pan-dulce',
      },
    ],
  },
  {
    id: 'pantalla-abierta',
    titulo: 'Pantalla Abierta',
    genero: 'cine y series',
    foto: 'cine-sala',
    descripcion: '<p>Rafael Quintanar ve las películas hasta el final de los créditos, y luego las discute.</p>',
    episodios: [
      {
        id: 'pantalla-abierta-cine-mudo',
        titulo: 'El cine mudo nunca estuvo callado',
        resumen:
          'Había un piano, un narrador y un público que contestaba. Fuimos a una función con música en vivo y grabamos las risas.',
        hace: 5 * DIA,
        foto: 'teatro-telon',
      },
      {
        id: 'pantalla-abierta-la-primera-fila',
        titulo: 'En defensa de la primera fila',
        resumen:
          'Duele el cuello, pero nadie tapa la pantalla. Rafael Quintanar discute con un proyeccionista que lleva treinta años en la última.',
        hace: 19 * DIA,
      },
    ],
  },
]
