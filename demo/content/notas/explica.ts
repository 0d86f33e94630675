/*
 * Stores explanatory articles that break a topic into questions and answers, as data with no logic
 * of its own. The structure comes from cuerpo: titulo blocks pose or announce a point, the strings
 * after them develop it, and lists, an extra picture or a related-article pointer are slotted in
 * where they belong. Nothing ties an answer to its question except position, so blocks have to be
 * moved as a group. The records share the section value el-trev-explica, which differs from the
 * exported name and is the string to match when selecting them.
 */
import type { Nota } from '../types'

/**
 * The inflation example must stay arithmetically consistent: 30 pesos of vegetables down 10% is
 * 27, the other 70 up 5% is 73.50, and the sum of 100.50 gives 0.5% overall against 5% for the
 * core part. That story closes with a leeTambien block, so its last element is an object, and code
 * that assumes a final paragraph string would fail on it. The sinking-city story has two pictures:
 * the top-level foto with its pie, and a foto block inside cuerpo carrying its own pair. Its
 * figure of 30 centimetres a year appears in both resumen and cuerpo.
 */
export const explica: Nota[] = [
  {
    slug: 'que-es-la-inflacion-subyacente',
    seccion: 'el-trev-explica',
    titulo: 'Qué es la inflación subyacente y por qué importa en tu despensa',
    resumen:
      'El jitomate sube y baja cada semana; este indicador lo deja fuera para saber hacia dónde van los precios de verdad.',
    autores: ['julian-barrenechea'],
    foto: 'billetes-monedas',
    pie: 'Anotar los gastos ayuda a distinguir una oferta de una tendencia.',
    hace: 50,
    cuerpo: [
      'La inflación general mide cuánto cambian los precios de todo lo que compramos. La subyacente hace lo mismo, pero deja fuera lo que más brinca: frutas, verduras, carne, huevo, gasolina y tarifas públicas. Es como pesarse sin el abrigo, las llaves y las botas.',
      { tipo: 'titulo', texto: '¿Por qué quitar justo lo que más compro?' },
      'Porque esos precios dependen mucho del clima y de la temporada. Si una helada encarece el jitomate, es probable que en dos meses vuelva a su nivel. En cambio, cuando suben la renta, el uniforme o el corte de pelo, rara vez bajan. La subyacente intenta captar ese movimiento de fondo.',
      { tipo: 'titulo', texto: 'Un ejemplo con cien pesos' },
      'Imagina que gastas 30 pesos en verduras y 70 en todo lo demás. Si las verduras bajan 10% y el resto sube 5%, pagarás 27 más 73.50, es decir, 100.50. La inflación general es de apenas 0.5%, pero la subyacente es de 5%. El respiro viene sólo de la verdura.',
      {
        tipo: 'lista',
        items: [
          'Si la general baja y la subyacente no, el alivio puede ser pasajero.',
          'Si bajan las dos, es más probable que dure.',
          'Si la subyacente sube, el banco central suele mantener altas las tasas de interés.',
        ],
      },
      { tipo: 'titulo', texto: '¿Y a mí de qué me sirve?' },
      'Para negociar y planear. Si vas a renovar un contrato de renta o a pedir un aumento de sueldo, la subyacente te da una idea más estable de lo que costará la vida dentro de un año. También ayuda a entender por qué un crédito no se abarata el mismo mes en que baja la cebolla.',
      'El dato se publica dos veces al mes, junto con el general. Cuando leas la noticia, busca ambas cifras y compáralas con las del año anterior, no con las de la quincena pasada. Una sola lectura dice poco; tres seguidas empiezan a contar una historia.',
      { tipo: 'leeTambien', nota: 'inflacion-baja-a-3-8-por-ciento' },
    ],
  },
  {
    slug: 'por-que-se-hunde-la-ciudad',
    seccion: 'el-trev-explica',
    titulo: '¿Por qué se hunde la Ciudad de México y cómo se mide?',
    resumen: 'Hay zonas que bajan más de 30 centímetros al año y otras que no se mueven; la clave está en la arcilla.',
    autores: ['andres-sotelo'],
    foto: 'agua-ciudad',
    pie: 'Los canales del sur recuerdan el lago sobre el que creció la ciudad.',
    hace: 1020,
    cuerpo: [
      'Buena parte de la Ciudad de México se construyó sobre el fondo de un lago. Ese suelo es una arcilla muy fina, llena de agua, que se comporta como una esponja: mientras está húmeda conserva su volumen y, cuando se exprime, se encoge. Eso es, en pocas palabras, lo que sucede desde hace más de un siglo.',
      { tipo: 'titulo', texto: '¿Quién exprime la esponja?' },
      'Nosotros. Más de la mitad del agua que usa la capital se saca de pozos. Al extraerla más rápido de lo que la lluvia la repone, baja la presión en el subsuelo y las capas de arcilla se compactan con el peso de los edificios. La mayor parte de ese encogimiento ya no se recupera.',
      { tipo: 'titulo', texto: '¿Se hunde toda por igual?' },
      'No, y ahí está el problema. Las colonias asentadas sobre roca, en el poniente, casi no se mueven. En el oriente hay zonas que descienden más de 30 centímetros al año. En la frontera entre unas y otras aparecen grietas, se rompen tuberías y las calles se inclinan.',
      {
        tipo: 'lista',
        items: [
          'Satélites con radar: comparan imágenes y detectan cambios de milímetros.',
          'Estaciones de posicionamiento: registran la altura de un punto fijo a toda hora.',
          'Bancos de nivel: marcas de metal que se revisan a mano desde hace décadas.',
        ],
      },
      {
        tipo: 'foto',
        foto: 'zocalo-lluvia',
        pie: 'Casi toda la lluvia que cae sobre el pavimento se va al drenaje y no vuelve al subsuelo.',
      },
      { tipo: 'titulo', texto: '¿Se puede detener?' },
      'Detener del todo, no; frenar, sí. En el centro histórico, donde se cerraron pozos a mediados del siglo pasado, el hundimiento se redujo de manera notable. Reparar fugas, captar lluvia e infiltrar agua limpia en las zonas de roca porosa son las medidas con mayor efecto a largo plazo.',
      'En casa, conviene vigilar las grietas diagonales que crecen, las puertas que dejan de cerrar y los pisos que se inclinan. Un truco sencillo consiste en pegar un trozo de yeso sobre la grieta y anotar la fecha. Si se rompe en pocos meses, es hora de llamar a un especialista.',
    ],
  },
  {
    slug: 'como-aprende-a-dibujar-una-maquina',
    seccion: 'el-trev-explica',
    titulo: '¿Cómo aprende a dibujar una inteligencia artificial?',
    resumen:
      'Empieza con una pantalla llena de ruido y lo va quitando poco a poco; no copia un dibujo, pero sí aprende de millones.',
    autores: ['andres-sotelo'],
    foto: 'laboratorio-ia',
    pie: 'Un brazo robótico frente a una mesa de dibujo.',
    hace: 2040,
    cuerpo: [
      'Toma una fotografía de un gato y cúbrela con granos de arena hasta que no se vea nada. Ahora imagina a alguien que ha visto ese proceso millones de veces y sabe recorrerlo al revés. Así funcionan muchos programas que generan imágenes: no pintan sobre un lienzo blanco, limpian uno sucio.',
      { tipo: 'titulo', texto: 'Primero, ver muchísimo' },
      'El entrenamiento consiste en mostrarle a la máquina imágenes acompañadas de un texto: “gato gris en una ventana”, “plaza con lluvia”. Con cada ejemplo ajusta millones de números internos, hasta que relaciona las palabras con formas, colores y texturas. No guarda las imágenes como un álbum, aunque a veces puede reproducir algunas muy repetidas.',
      { tipo: 'titulo', texto: 'Después, adivinar al revés' },
      'Cuando alguien escribe una petición, el programa parte de puntos al azar y quita un poco de ruido en cada paso. En cada uno se pregunta qué cambio acercaría más la imagen a la frase. Tras unas decenas de repeticiones, donde había estática hay un gato. Si se repite la petición, saldrá otro distinto.',
      { tipo: 'titulo', texto: '¿Por qué se equivoca con las manos?' },
      'Porque aprende apariencias, no anatomía. Una mano cambia mucho según el ángulo, y el programa sabe que los dedos suelen ir juntos, pero nadie le enseñó a contarlos. Los modelos recientes han mejorado, aunque todavía tropiezan con relojes, letreros y reflejos.',
      {
        tipo: 'lista',
        items: [
          'Revisa textos y números dentro de la imagen: suelen delatarla.',
          'Compara sombras y reflejos; con frecuencia no coinciden.',
          'Busca quién la publicó primero y si indica cómo se hizo.',
        ],
      },
      'Quedan preguntas que no son técnicas. ¿Debe pagarse a quienes hicieron las obras con las que aprendió? ¿Quién responde por una imagen falsa? Distintos países ensayan respuestas. Mientras llegan, la regla más útil es la transparencia: decir siempre cuándo una imagen fue generada.',
    ],
  },
]
