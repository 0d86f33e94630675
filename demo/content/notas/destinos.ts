/*
 * Provides the travel articles as static records that other modules can import and read. Text,
 * practical lists and cross-references sit together in each cuerpo, and their array order is the
 * order of the story, so moving a subheading changes which passages it introduces. Besides typed
 * blocks, one paragraph string contains an HTML anchor, which means paragraph text here is not
 * purely plain: output that escapes it would show the tag as literal characters. Keep that in mind
 * when reusing the strings for search, excerpts or word counts.
 */
import type { Nota } from '../types'

/**
 * The first slug is a link target as well as an identifier: the whale story in the ciencia array
 * refers to it by the same string. The cenote story points elsewhere through a referencia block,
 * which has the same nota field as leeTambien but a different tipo, so code that branches on tipo
 * needs a case for both. The monarch story lists two autores, so reading just the first element
 * would drop a byline. Its subheading is followed directly by a lista, with no paragraph between.
 * The cenote price must agree with its parts: three visits at 80 pesos make 240.
 */
export const destinos: Nota[] = [
  {
    slug: 'playa-de-oaxaca-para-no-hacer-nada',
    seccion: 'destinos',
    titulo: 'Una playa de Oaxaca para practicar el difícil arte de no hacer nada',
    resumen: 'Cerca de Mazunte, una franja de arena sin música ni vendedores invita a dejar el plan en la maleta.',
    autores: ['ines-valtierra'],
    foto: 'playa',
    pie: 'La sombra de las palmas alcanza para cuatro hamacas y una siesta.',
    hace: 235,
    audio: true,
    cuerpo: [
      'El programa del día es corto. Por la mañana, mirar el mar. Al mediodía, buscar la sombra. Por la tarde, volver a mirar el mar, que ya es otro. En esta franja de arena de la costa de Oaxaca, a unos minutos de Mazunte, cualquier actividad adicional parece una falta de educación.',
      'Se llega a pie, por una vereda de 20 minutos que sale del camino principal y termina entre dos palmas. No hay tiendas, de modo que conviene llevar agua, fruta y algo para la basura. La única construcción es una palapa donde la familia Escamilla renta hamacas por 60 pesos al día.',
      { tipo: 'titulo', texto: 'El mar pone las reglas' },
      'El oleaje de esta costa es fuerte y las corrientes engañan. Los pescadores recomiendan quedarse en la orilla y preguntar antes de entrar. “El mar tranquilo es el que más hay que preguntar”, dice Adelfo Escamilla, que coloca una tela amarilla o roja según amanezca.',
      'Su madre, doña Elpidia, prepara pescado a las brasas si se le avisa antes del mediodía. El menú es lo que haya llegado en la lancha y se come con las manos, en una mesa hecha con la puerta de un barco. No acepta reservaciones por adelantado porque, explica, tampoco las acepta el pescado.',
      {
        tipo: 'lista',
        items: [
          'Cómo llegar: en camioneta colectiva desde Pochutla y luego a pie.',
          'Qué llevar: sombrero, dos litros de agua por persona y efectivo.',
          'Mejor hora: de las siete a las 10 de la mañana o después de las cuatro.',
          'Qué evitar: bocinas, fogatas y caminar de noche con luz blanca, que desorienta a las tortugas.',
        ],
      },
      'Al atardecer aparecen otros visitantes, siempre los mismos: dos perros, una maestra jubilada y un señor que llega con una silla, se sienta de espaldas al sol y mira cómo se ilumina el cerro. Lleva 11 años viniendo. Todavía, asegura, no ha tenido tiempo de hacer nada.',
    ],
  },
  {
    slug: 'queretaro-a-pie-bajo-los-arcos',
    seccion: 'destinos',
    titulo: 'Querétaro a pie: una tarde entre los arcos, plazas y gorditas',
    resumen:
      'Un recorrido de cuatro kilómetros une el acueducto con el centro y se disfruta más cuando empieza a bajar el sol.',
    autores: ['ines-valtierra'],
    foto: 'queretaro',
    pie: 'La piedra rosada del acueducto cambia de tono durante la última hora de luz.',
    hace: 1420,
    cuerpo: [
      'El acueducto de Querétaro tiene 74 arcos y una hora perfecta para verlos. Es la última de la tarde, cuando la piedra pasa del rosa al naranja y las sombras cruzan la avenida como si fueran las vías de un tren. Conviene empezar ahí y caminar hacia el centro.',
      'El trayecto completo suma unos cuatro kilómetros y puede hacerse en dos horas, aunque sería un desperdicio. Desde el mirador, la ciudad aparece enmarcada por los arcos. Después, el camino baja hasta calles estrechas, con talleres de lauderos, fondas y puertas abiertas a patios llenos de macetas.',
      { tipo: 'titulo', texto: 'Tres paradas con hambre' },
      'La primera es para las gorditas de maíz quebrado, rellenas de queso o migajas, que se comen de pie. La segunda, para una nieve de mantecado. La tercera depende del ánimo: un café en la plaza o una copa de vino de la región, que se produce a menos de una hora.',
      'La guía local Fernanda Urrutia propone un ejercicio a quienes la acompañan: escoger un solo patio y quedarse 15 minutos. “La gente quiere ver 20 y no se acuerda de ninguno”, explica. En su favorito hay una fuente, un naranjo y un canario que, según los vecinos, contesta a las campanas.',
      'Para dormir, el centro tiene casonas convertidas en hoteles pequeños y también opciones sencillas cerca de la alameda. De viernes a domingo hay que reservar. De lunes a jueves, en cambio, basta llegar temprano, dejar la maleta y salir con zapatos cómodos. Hay más rutas para el fin de semana en <a href="/destinos/">Destinos</a>.',
    ],
  },
  {
    slug: 'el-bosque-donde-descansan-las-monarcas',
    seccion: 'destinos',
    titulo: 'El bosque donde descansan las monarcas se visita en voz baja',
    resumen:
      'Los santuarios de Michoacán y el Estado de México reciben mariposas de noviembre a marzo: guía para subir con respeto.',
    autores: ['ines-valtierra', 'andres-sotelo'],
    foto: 'mariposa-monarca',
    pie: 'Los racimos se forman en las ramas de los oyameles para conservar el calor.',
    hace: 2480,
    cuerpo: [
      'Al principio no se ven. Los oyameles parecen cargados de hojas secas, un poco pardas, un poco tristes. Entonces una nube se mueve, el sol toca las ramas y miles de alas se abren al mismo tiempo. Lo que sigue es un sonido difícil de describir, semejante a una llovizna que no moja.',
      'Las mariposas monarca llegan a los bosques del oriente de Michoacán y del Estado de México en noviembre y se marchan en marzo. Han volado hasta 4 mil kilómetros desde el norte del continente. Ninguna había hecho antes el viaje: las que partieron el año anterior fueron sus bisabuelas.',
      { tipo: 'titulo', texto: 'Antes de subir' },
      {
        tipo: 'lista',
        items: [
          'Los santuarios están a unos 3 mil metros de altura: hay que caminar despacio.',
          'La entrada se paga en efectivo y el recorrido se hace con guías de la comunidad.',
          'El mejor momento es un día soleado, entre las 11 y las 14 horas.',
          'No se permite usar flash, tocar las mariposas ni salirse del sendero.',
        ],
      },
      'Evaristo Colín guía visitantes desde hace 26 temporadas y en cada una repite la misma petición. “Les digo que bajen la voz, y a los 10 minutos ya nadie quiere hablar”, cuenta. En los días fríos, las mariposas permanecen en racimos y el espectáculo consiste, sencillamente, en saber que están ahí.',
      'El ascenso a pie toma entre una y dos horas, según el santuario, y en varios puede hacerse una parte a caballo. La altura se nota. Quien no esté acostumbrado hará bien en llegar la tarde anterior, cenar ligero y subir con varias capas de ropa, porque bajo los árboles hace frío aun con sol.',
      'Abajo, en los pueblos, esperan las tortillas azules, el caldo de hongos y el café de olla. Comer y dormir en la zona ayuda a que las familias vivan del bosque en pie. Quien viaje fuera de temporada encontrará senderos vacíos, neblina y otra clase de silencio.',
    ],
  },
  {
    slug: 'tres-cenotes-cerca-de-homun-sin-multitudes',
    seccion: 'destinos',
    titulo: 'Tres cenotes cerca de Homún para nadar sin multitudes',
    resumen:
      'A una hora de Mérida, familias del pueblo reciben grupos pequeños y enseñan a cuidar el agua antes de entrar.',
    autores: ['ines-valtierra'],
    foto: 'cenote',
    pie: 'El haz de luz recorre el agua durante unos minutos, cerca del mediodía.',
    hace: 3780,
    cuerpo: [
      'La escalera es de madera, tiene 32 peldaños y baja hacia un azul que no parece real. En el fondo hay agua fresca, raíces que cuelgan del techo y un rayo de sol que se mueve despacio. Arriba, junto a la entrada, una señora cuenta a los visitantes: no más de 12 por turno.',
      'Homún está a unos 50 kilómetros de Mérida y en sus alrededores hay decenas de cenotes. Los más conocidos se llenan los fines de semana. Varias familias abrieron los suyos con otra idea: turnos de 45 minutos, regadera obligatoria y nada de bloqueador, que contamina el agua.',
      { tipo: 'titulo', texto: 'Uno para cada ánimo' },
      'El primero, abierto y poco profundo, es ideal para niños. El segundo está dentro de una cueva amplia y tiene una plataforma para quienes prefieren mirar. El tercero exige saber nadar y llevar chaleco: la orilla desaparece pronto y el fondo se pierde a 18 metros.',
      '“Es la misma agua que sale de la llave en el pueblo”, recuerda Wilma Ek, encargada del segundo. La península casi no tiene ríos en la superficie; el agua de lluvia se filtra y corre por abajo. Lo que se tira en un cenote, insiste, aparece tarde o temprano en otro.',
      { tipo: 'referencia', nota: 'bajo-el-cenote-una-luz-que-dura-veinte-minutos' },
      'La visita a los tres cuesta 240 pesos, 80 por cada uno, e incluye chaleco. Un mototaxi hace el recorrido y espera. Al terminar, en la plaza, se sirve poc chuc con tortillas a mano. Lo mejor es llegar entre semana, antes de las 11, con el traje de baño puesto.',
    ],
  },
]
