import type { Nota } from './types'

/** News that could have been printed in almost any year of the last century. */
const nota = (
  seccion: string,
  titulo: string,
  resumen: string,
  cuerpo: string[],
  foto?: Nota['foto'],
  pie?: string,
) => ({
  slug: titulo,
  seccion,
  titulo,
  resumen,
  autores: [],
  hace: 0,
  cuerpo,
  ...(foto && { foto, pie }),
})

export const notasDeArchivo: Record<string, Nota[]> = {
  Primera: [
    nota(
      'nacion',
      'Vuelve el agua a las fuentes del centro',
      'Tras ocho semanas de obras, los vecinos celebraron con música la apertura de las nuevas cañerías.',
      [
        'A las diez de la mañana, con la plaza llena y la banda municipal en su kiosco, un muchacho de la cuadrilla abrió la última llave. El agua tardó en llegar lo que dura un vals. Cuando por fin brotó, turbia primero y clara después, hubo aplausos y más de un sombrero terminó en el aire.',
        'Las obras habían comenzado ocho semanas atrás, al descubrirse que las cañerías viejas perdían la mitad del caudal antes de alcanzar el mercado. Se tendieron 3 mil 200 metros de tubo nuevo, casi todo de noche, para no estorbar el paso de los carros.',
        'Don Refugio Alcántara, aguador de oficio desde niño, miró la ceremonia con los cántaros al hombro. “Menos trabajo para mí”, dijo, “pero más agua para todos; ya veré qué otra cosa sé cargar”. Al mediodía seguía allí, llenando los jarros de quien se lo pedía.',
        'El ingeniero encargado anunció que la segunda parte, hacia los barrios del oriente, empezará cuando pasen las lluvias. Hasta entonces se conservarán los depósitos provisionales junto a la escuela.',
      ],
      'queretaro',
      'Los arcos que traen el agua a la ciudad, fotografiados ayer por la tarde.',
    ),
    nota(
      'nacion',
      'Buena cosecha de maíz en los valles altos',
      'Los agricultores calculan un tercio más que el año pasado y piden carros de ferrocarril para moverla.',
      [
        'Las trojes están llenas y aún queda grano en las milpas. Así lo informan los comisionados que recorrieron durante seis días los valles altos, donde la lluvia llegó a tiempo y se fue cuando debía.',
        'El problema es ahora el transporte. En la estación esperan 400 costales y apenas hay dos carros disponibles. Los productores reunidos el domingo acordaron solicitar diez más y ofrecieron cargarlos ellos mismos para no perder un solo día.',
        'En los mercados de la ciudad el precio ya comenzó a bajar. Las molenderas de la calle del Reloj lo notaron antes que nadie y desde el lunes venden la docena de tortillas más gruesa por el mismo dinero.',
      ],
      'maiz-campo',
      'Un labrador revisa las mazorcas antes del corte.',
    ),
    nota(
      'nacion',
      'Nuevo horario de los trenes de la mañana',
      'El primero saldrá media hora antes, a petición de los comerciantes que viajan al mercado.',
      [
        'A partir del lunes, el tren de las seis y media saldrá a las seis en punto. La medida atiende una carta firmada por 212 comerciantes que llegaban al mercado con las puertas ya abiertas y los mejores lugares ocupados.',
        'El jefe de estación recomienda a los viajeros adelantar también el reloj de la cocina. “El tren espera al correo, no al café”, advirtió con buen humor.',
      ],
    ),
  ],
  Sociedad: [
    nota(
      'cultura',
      'Lleno completo en la reapertura del teatro',
      'La compañía repitió tres veces el final y el público no quería marcharse.',
      [
        'El telón nuevo, bordado durante un año por doce costureras del barrio, se llevó la primera ovación de la noche antes de que apareciera un solo actor. Después vino la comedia, y con ella las risas, que en el tercer acto obligaron a los músicos a empezar dos veces.',
        'No quedó una butaca libre. En la galería, los estudiantes compartieron asiento y gemelos. La primera actriz, doña Amalia Revueltas de Soto, agradeció desde el proscenio y confesó que había olvidado media página: nadie lo notó.',
        'La obra seguirá hasta fin de mes. Los jueves habrá función a media tarde para las familias que viven lejos y deben alcanzar el último tranvía.',
      ],
      'teatro-telon',
      'El telón nuevo, minutos antes de la función.',
    ),
    nota(
      'cultura',
      'El paisaje que un pintor guardó en un baúl',
      'Apareció una tela olvidada durante cuarenta años; se exhibirá en la biblioteca.',
      [
        'Estaba envuelta en un mantel, bajo las cartas de una tía. La familia Ordóñez pensó que era un mapa. Al desenrollarla encontró pastores, un arroyo y una luz de marzo que, según el maestro de dibujo de la escuela, sólo puede pintarse habiendo pasado frío.',
        'La tela no lleva firma, aunque sí una fecha y la frase “para cuando haya pared”. La biblioteca ofreció la suya. Podrá verse por las tardes, de cuatro a siete, sin costo alguno.',
      ],
      'pastoral-marzo',
      'La pintura, después de limpiarse el polvo.',
    ),
    nota(
      'cultura',
      'Concurso de balcones floridos',
      'Se premiará al que tenga más colores y al que perfume mejor la calle.',
      [
        'Las inscripciones se reciben en la botica de la esquina. El jurado pasará dos veces, una de día para mirar y otra de noche para oler, pues el año anterior un jazmín quedó sin premio por ser discreto.',
        'Habrá además una mención para macetas hechas con lo que haya en casa. Se aceptan ollas, cubos y una bañera, siempre que no gotee sobre los paseantes.',
      ],
    ),
  ],
  Deportes: [
    nota(
      'deportes',
      'Un batazo en la novena decide el clásico',
      'Los del Puerto ganaron cuatro a tres cuando ya se encendían los faroles.',
      [
        'Con dos hombres fuera y la tarde casi vencida, Eusebio “el Zurdo” Cárdenas mandó la pelota por encima de la barda, del anuncio de sombreros y, según varios testigos, de la panadería. El partido estaba empatado a tres y llevaba dos horas y cuarenta minutos.',
        'La novena visitante había dominado hasta la sexta entrada gracias al brazo de Manuel Iturbe, que ponchó a once. Le falló la última curva. “La vi grande como una luna”, explicó Cárdenas, todavía con la gorra al revés.',
        'El domingo próximo se juega el tercero de la serie. La empresa pondrá más sillas y ruega al público no subirse a los árboles, que empiezan a quejarse.',
      ],
      'beisbol',
      'Cárdenas, un instante antes del batazo.',
    ),
    nota(
      'deportes',
      'Función de boxeo a beneficio del hospital',
      'Seis peleas y un encuentro entre bomberos y carteros reunieron dinero para dos salas.',
      [
        'La taquilla alcanzó para camas, sábanas y una lámpara. Los bomberos vencieron a los carteros por decisión dividida, aunque estos aseguran haber entregado más golpes y todos en el domicilio correcto.',
        'En la pelea principal, Chucho Barrera y Luis Tamez empataron a diez asaltos y cenaron juntos. Los médicos de guardia no tuvieron trabajo, que era el verdadero propósito de la noche.',
      ],
      'boxeo',
      'La pelea principal terminó sin vencedor.',
    ),
  ],
}
