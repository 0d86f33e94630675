import type { Nota } from '../types'

/** What the newspaper invites its readers to. */
export const experiencias: Nota[] = [
  {
    slug: 'caminata-por-los-murales-del-centro',
    seccion: 'experiencias-el-trevandal',
    titulo: 'Caminata por los murales del Centro, con quienes los restauran',
    resumen: 'Cuatro edificios, dos horas y un andamio: la salida del domingo termina con café de olla en un patio.',
    autores: ['lucia-montesdeoca'],
    foto: 'museo-mural',
    pie: 'Los grupos se detienen donde todavía se trabaja.',
    hace: 240,
    cuerpo: [
      'A las 9:00 de la mañana el Centro todavía bosteza y los murales se ven sin prisa. A esa hora sale la caminata que Lucía Montesdeoca guía un domingo al mes, esta vez con dos restauradoras que dejarán ver lo que casi nunca se ve: la pared antes de terminar.',
      'El recorrido une cuatro edificios en menos de dos kilómetros. En el segundo habrá un andamio bajo, de un solo nivel, al que suben tres personas por turno. “Desde abajo uno mira una escena; desde arriba, una pincelada”, dice la restauradora Olga Tenorio.',
      { tipo: 'titulo', texto: 'Para apuntarse' },
      {
        tipo: 'lista',
        items: [
          'Salida: domingo, 9:00 horas, en el quiosco del jardín.',
          'Cupo: 25 personas. El recorrido es accesible en silla de ruedas, salvo el andamio.',
          'Conviene llevar zapatos cómodos, gorra y agua.',
        ],
      },
    ],
  },
  {
    slug: 'taller-de-pan-dulce-antes-del-amanecer',
    seccion: 'experiencias-el-trevandal',
    titulo: 'Taller de pan dulce: amasar antes del amanecer',
    resumen: 'Una panadería de barrio presta su horno y sus secretos a 12 lectores que no teman madrugar.',
    autores: ['ines-valtierra'],
    foto: 'pan-dulce',
    pie: 'La charola se llena a las 6:30; a las 7:00 ya hay fila.',
    hace: 1500,
    cuerpo: [
      'El despertador suena a las 4:00 y nadie se queja: para eso se inscribieron. En la panadería de don Cástulo Arenas el turno empieza con la levadura y con una regla única, no hablar de trabajo hasta que suba la primera masa.',
      'Cada participante formará seis conchas, las marcará a mano y esperará 40 minutos junto al horno. “Es lo más difícil”, advierte Arenas, “esperar”. Mientras tanto se habla de harinas, de manteca y de la abuela que lo hacía mejor.',
      'El taller cierra con chocolate y con una bolsa de papel para llevar lo propio a casa, que suele llegar vacía.',
    ],
  },
  {
    slug: 'noche-de-estrellas-con-la-redaccion-de-ciencia',
    seccion: 'experiencias-el-trevandal',
    titulo: 'Noche de estrellas con la redacción de Ciencia',
    resumen: 'Tres telescopios, una loma sin alumbrado y preguntas sin vergüenza sobre lo que brilla allá arriba.',
    autores: ['andres-sotelo'],
    foto: 'telescopio',
    pie: 'La cúpula abre si el cielo lo permite; si no, hay charla bajo techo.',
    hace: 2900,
    cuerpo: [
      'El autobús sale a las 18:00 y apaga sus luces dos kilómetros antes de llegar. Los ojos tardan 20 minutos en acostumbrarse a la oscuridad, y esos minutos son parte del programa: nadie enciende el teléfono, todos escuchan.',
      'Andrés Sotelo, que escribe de ciencia en este diario, presentará a dos astrónomas que contestan lo que sea. La pregunta más repetida de la salida anterior fue si las estrellas que vemos siguen ahí. La respuesta corta: casi todas.',
      'Habrá cobijas, café y una silla para quien la necesite.',
    ],
  },
  {
    slug: 'lectura-en-voz-alta-en-la-libreria-la-lampara',
    seccion: 'experiencias-el-trevandal',
    titulo: 'Lectura en voz alta: cuentos cortos en la librería La Lámpara',
    resumen: 'Cinco autoras leen un cuento que no pase de diez minutos. Después, el micrófono es del público.',
    autores: ['beatriz-lozada'],
    foto: 'libreria',
    pie: 'La sala tiene 40 lugares y un gato que no se mueve del primero.',
    hace: 4300,
    cuerpo: [
      'La condición es una: que el cuento quepa en diez minutos. Con esa medida, cinco autoras preparan la lectura del jueves en La Lámpara, la librería donde el café se paga aparte y el silencio va incluido.',
      'Al final habrá un sombrero con papeles. Quien saque uno con un punto rojo podrá leer un texto propio, de una página. En la edición pasada el aplauso más largo fue para un señor que leyó la lista del mandado de su esposa.',
    ],
  },
]
