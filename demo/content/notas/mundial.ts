import type { Nota } from '../types'

/** On the World Cup, and true on any day of the year. */
export const mundial: Nota[] = [
  {
    slug: 'mundial-como-seguirlo-desde-el-telefono',
    seccion: 'deportes',
    titulo: 'Mundial 2026: cómo seguir los 104 partidos sin perderse en el calendario',
    resumen:
      'Doce grupos, una ronda nueva y tres países en cuatro husos horarios: una guía breve para leer el torneo en hora del centro de México.',
    autores: ['marisol-cantu'],
    foto: 'futbol-estadio',
    pie: 'Dieciséis estadios de tres países reciben los partidos del torneo.',
    hace: 35,
    cuerpo: [
      'El Mundial de 2026 es el más largo que se ha jugado: 48 selecciones, 12 grupos y 104 partidos. Para quien lo sigue desde México hay una buena noticia: casi todos los juegos caen entre las 11 de la mañana y las ocho de la noche, hora del centro.',
      { tipo: 'titulo', texto: 'Quién avanza' },
      'Pasan los dos primeros de cada grupo y los ocho mejores terceros. Con tres puntos casi siempre habrá vida hasta el último día, así que conviene mirar la diferencia de goles desde el primer partido.',
      {
        tipo: 'lista',
        items: ['Fase de grupos: 72 partidos', 'Ronda de 32: 16 partidos', 'De octavos a la final: 16 partidos más'],
      },
      'Los dos últimos partidos de cada grupo empiezan a la misma hora. Ese día conviene elegir uno para ver y otro para leer minuto a minuto.',
    ],
  },
  {
    slug: 'mundial-el-utilero-que-cose-los-numeros',
    seccion: 'deportes',
    titulo: 'El utilero que cose los números de la Selección llega a su quinto Mundial',
    resumen:
      'Don Eleazar Pinto plancha 52 camisetas por partido y guarda en una libreta la talla de cada jugador desde 2010.',
    autores: ['marisol-cantu'],
    foto: 'futbol-gol',
    pie: 'Cada jugador recibe dos camisetas por partido: una por tiempo.',
    hace: 180,
    cuerpo: [
      'Eleazar Pinto llega a la concentración antes que el cuerpo técnico y se va después que los fotógrafos. En una mesa larga, junto a la lavandería, acomoda 52 camisetas: dos por jugador, una para cada tiempo.',
      '“La gente mira el escudo. Yo miro que el siete no quede chueco”, dice mientras prueba la temperatura de la plancha con la yema del dedo. Éste será su quinto Mundial y el primero que vivirá sin salir de casa.',
      { tipo: 'titulo', texto: 'Una libreta con tallas y manías' },
      'En su cuaderno conviven medidas y supersticiones: quién corta las calcetas, quién pide la manga dos centímetros más corta, quién no deja que nadie más le amarre los tachones.',
      'Del torneo espera una sola cosa: que las camisetas vuelvan sucias. “Si regresan limpias es que nos fue mal”.',
    ],
  },
  {
    slug: 'mundial-las-ninas-de-la-cancha-techada',
    seccion: 'deportes',
    titulo: 'En Iztapalapa, 24 equipos de niñas juegan su propio Mundial',
    resumen:
      'Cada equipo lleva el nombre de una selección y la obligación de contar algo de su país antes del silbatazo.',
    autores: ['marisol-cantu'],
    foto: 'escuela',
    pie: 'Los partidos se juegan después de clases, en una cancha techada del barrio.',
    hace: 420,
    cuerpo: [
      'A Curazao le tocó la portera más alta y a Escocia la porra más ruidosa. En la cancha techada de la colonia, 24 equipos de niñas de entre nueve y 12 años juegan un Mundial con reglas propias: dos tiempos de 15 minutos y una exposición de geografía.',
      'Antes de cada partido, la capitana cuenta algo del país que lleva en el pecho. Así supo el barrio que Cabo Verde tiene 10 islas y que en Uzbekistán el pan se sella con un dibujo.',
      '“Empezamos con ocho equipos y una pelota ponchada”, recuerda la maestra Irene Cabello, que organizó el torneo con las mamás de la escuela. Hoy hay lista de espera y una repisa con tres balones nuevos.',
    ],
  },
  {
    slug: 'mundial-el-pasto-que-viajo-en-refrigerador',
    seccion: 'deportes',
    titulo: 'El pasto del Mundial viajó en refrigerador y duerme con lámparas',
    resumen:
      'Una agrónoma explica por qué una cancha de futbol se cuida como un enfermo y qué pasa cuando llueve de más.',
    autores: ['marisol-cantu'],
    foto: 'parque-urbano',
    pie: 'El césped se corta a 23 milímetros la mañana del partido.',
    hace: 980,
    cuerpo: [
      'Los rollos de césped llegaron de madrugada, en camiones a cuatro grados. En menos de tres días cubrieron la cancha, y desde entonces nadie la pisa sin permiso de la agrónoma Rebeca Salvatierra.',
      'De noche, un carro con lámparas recorre el campo para darle al pasto el sol que le quitan las tribunas. Debajo, una red de tubos le saca el agua cuando llueve y le mete aire cuando hace calor.',
      { tipo: 'titulo', texto: 'Veintitrés milímetros' },
      'La mañana del partido se corta a 23 milímetros: más alto frena el balón, más bajo lo vuelve loco. “Si nadie habla de mi trabajo, hice bien mi trabajo”, resume Salvatierra.',
    ],
  },
  {
    slug: 'mundial-el-arbitro-que-aprendio-a-callar',
    seccion: 'deportes',
    titulo: 'La árbitra mundialista que entrena el silencio',
    resumen:
      'Camila Orozco pitará en el torneo y practica cada semana con los ojos cerrados: reconoce una falta por el ruido.',
    autores: ['marisol-cantu'],
    foto: 'futbol-estadio',
    pie: 'En un partido, una árbitra corre cerca de 11 kilómetros.',
    hace: 1500,
    cuerpo: [
      'En el campo 3 del centro de entrenamiento, Camila Orozco se tapa los ojos y escucha. Dos jugadores chocan, uno cae. “Balón”, dice ella. El video le da la razón.',
      'La árbitra sinaloense pitará su primer Mundial y dedica una hora a la semana a este ejercicio. Un golpe al tobillo suena seco; uno al balón, hueco. Saberlo le ahorra medio segundo, y medio segundo es la distancia entre decidir y dudar.',
      'También entrena lo contrario: hablar menos. “A un jugador enojado no se le gana discutiendo. Se le espera”.',
    ],
  },
  {
    slug: 'mundial-fondas-cambian-horario',
    seccion: 'cartera',
    titulo: 'Por el Mundial, las fondas del centro sirven la comida a las 11',
    resumen: 'Ocho de cada 10 negocios consultados moverán su menú del día para que nadie se pierda el primer partido.',
    autores: ['julian-barrenechea'],
    foto: 'mercado',
    pie: 'La comida corrida se adelanta cuando hay partido.',
    hace: 1300,
    cuerpo: [
      'El agua de jamaica estará lista a las 10:45. Con partidos desde las 11 de la mañana, las fondas del centro adelantan la comida corrida y retrasan el café, según una consulta a 140 negocios de la zona.',
      'Ocho de cada 10 moverán su horario y seis compraron o rentaron una pantalla. El gasto promedio fue de 3 mil 200 pesos, que esperan recuperar en dos semanas de mesas llenas.',
      '“Lo difícil no es cocinar temprano”, dice Amparo Rosas, dueña de una fonda de seis mesas. “Es que se levanten cuando acaba el partido”.',
    ],
  },
]
