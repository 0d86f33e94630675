/*
 * Holds the science and health articles as a constant array that is built once when the module is
 * first evaluated. A record reads from its headline fields down into cuerpo, where paragraphs are
 * mixed with typed blocks for subheadings, a bulleted list and a pointer to another article. That
 * pointer carries just a slug, so whoever displays it has to look up the title and other details
 * among the articles. The section value stored in the records is ciencia-y-salud, not the name of
 * the exported constant, so filtering by section must use the longer string.
 */
import type { Nota } from '../types'

/**
 * The leeTambien block in the whale story names playa-de-oaxaca-para-no-hacer-nada, an entry of
 * the destinos array; change that slug in both places or the two stop matching. That story is also
 * the one here that sets audio; the others omit the key, so it reads as undefined rather than
 * false. Totals to keep in step: 452 hours divided by 24 is about 18.8, hence almost 19 days; 74
 * nights minus 13 lost leaves 61; 318 animals minus 261 gives 57; sleep rising from 4 h 50 min to
 * 6 h is the 70 minutes promised in the resumen.
 */
export const ciencia: Nota[] = [
  {
    slug: 'astronomas-siguen-asteroide-que-gira-muy-lento',
    seccion: 'ciencia-y-salud',
    titulo: 'Astrónomas en Baja California siguen un asteroide que gira muy lento',
    resumen:
      'La roca tarda casi 19 días en dar una vuelta sobre sí misma y obliga a observarla por turnos durante meses.',
    autores: ['andres-sotelo'],
    foto: 'telescopio',
    pie: 'El cielo de la sierra permite observar la mayor parte de las noches del año.',
    hace: 175,
    cuerpo: [
      'La mayoría de los asteroides pequeños completa un giro en unas cuantas horas. El que vigila un grupo de astrónomas en la sierra de San Pedro Mártir, en Baja California, necesita 452 horas, casi 19 días. Si alguien pudiera pararse en él, tendría que esperar casi tres semanas entre un amanecer y otro.',
      'Para medir la rotación, el equipo registra cómo cambia el brillo de la roca, que es alargada y refleja más luz cuando muestra su lado ancho. El método es sencillo con objetos rápidos. Con uno tan lento, cada noche aporta apenas un punto de la curva.',
      { tipo: 'titulo', texto: 'Una cadena de desveladas' },
      'Seis investigadoras se repartieron 74 noches de observación a lo largo de cinco meses. Perdieron 13 por nubes o viento y se quedaron con 61 útiles. “Es como leer una novela a la que le arrancan una página de cada seis”, compara Alondra Figueres, responsable del proyecto.',
      '¿Por qué gira tan despacio? Una explicación posible es la luz del Sol, que al calentar y rebotar en la superficie empuja la roca de manera mínima, pero constante. En millones de años, ese empujón puede acelerar un asteroide o casi detenerlo. También pudo frenarlo un antiguo compañero que ya se marchó.',
      'El objeto mide alrededor de 600 metros y no representa peligro para la Tierra. Su interés está en lo que enseña sobre los demás: conocer la rotación ayuda a calcular mejor las órbitas. Las observaciones continuarán la próxima temporada, cuando vuelva a ser visible.',
      'Mientras tanto, las astrónomas le pusieron un apodo provisional, el Domingo, porque no tiene ninguna prisa. El nombre oficial deberá esperar a que la órbita esté bien determinada. Figueres no se inquieta: “Con este asteroide, esperar es parte del trabajo”.',
    ],
  },
  {
    slug: 'canto-de-ballenas-ayuda-a-contarlas',
    seccion: 'ciencia-y-salud',
    titulo: 'El canto de las ballenas ayuda a calcular cuántas visitan la bahía',
    resumen:
      'Cuatro micrófonos submarinos registran a las jorobadas de noche y con mal tiempo, cuando nadie puede salir a mirarlas.',
    autores: ['andres-sotelo'],
    foto: 'ballena',
    pie: 'El dibujo de la cola es distinto en cada ejemplar y sirve para reconocerlo.',
    hace: 810,
    audio: true,
    cuerpo: [
      'Contar ballenas parece cuestión de buena vista, pero casi todo lo que hacen ocurre bajo el agua. Por eso un equipo de biólogas instaló cuatro micrófonos en el fondo de la bahía de Banderas, entre Jalisco y Nayarit. En una temporada reunieron 2 mil 900 horas de sonido.',
      'Las jorobadas llegan cada invierno desde aguas frías para aparearse y tener a sus crías. Los machos cantan durante horas, con frases que se repiten y cambian poco a poco. Al comparar el instante en que cada micrófono recibe la misma frase, es posible ubicar al cantante con un margen de 200 metros.',
      { tipo: 'titulo', texto: 'Oír no es lo mismo que contar' },
      'El método tiene una limitación evidente: las hembras y las crías no cantan. Para corregirla, el grupo combina los sonidos con las fotografías de las colas que toman las tripulaciones turísticas. “El micrófono nos dice que hay alguien; la foto nos dice quién”, resume la bióloga Perla Avendaño.',
      'Con ambas fuentes, el equipo identificó a 318 animales, 57 más que los 261 reconocidos sólo con fotografías. La diferencia no significa que la población haya crecido, aclara Avendaño, sino que ahora se detecta a las que pasaban inadvertidas.',
      { tipo: 'leeTambien', nota: 'playa-de-oaxaca-para-no-hacer-nada' },
      'Las grabaciones revelaron también cuándo hay más ruido de motores: entre las nueve y las 11 de la mañana. Varios prestadores de servicios aceptaron escalonar sus salidas. Para quien quiera verlas, la recomendación es la de siempre: lancha autorizada, motor lento, distancia y silencio.',
    ],
  },
  {
    slug: 'hospital-baja-el-ruido-para-que-pacientes-duerman',
    seccion: 'ciencia-y-salud',
    titulo: 'Un hospital de Toluca baja el ruido para que sus pacientes duerman',
    resumen:
      'Con ruedas de goma, alarmas ajustadas y horarios nuevos, los internados ganaron en promedio 70 minutos de sueño por noche.',
    autores: ['andres-sotelo'],
    foto: 'hospital',
    pie: 'La entrada de ambulancias también cambió su protocolo nocturno.',
    hace: 1760,
    cuerpo: [
      'El enemigo era un carrito. Cada noche, a las 2:15, cruzaba el pasillo del tercer piso con una rueda que chillaba y despertaba a 40 personas. Nadie lo había reportado porque todos suponían que así sonaban los hospitales. Cambiar las cuatro ruedas costó 360 pesos.',
      'El hallazgo pertenece a un estudio interno de un hospital de Toluca que midió el ruido durante ocho semanas. El nivel promedio de la madrugada era de 58 decibeles, parecido al de una conversación. Tras los cambios bajó a 44, todavía por encima de lo recomendable, pero suficiente para que los pacientes lo notaran.',
      { tipo: 'titulo', texto: 'Qué se modificó' },
      {
        tipo: 'lista',
        items: [
          'Las alarmas que no son urgentes llegan a la central de enfermería y no a la habitación.',
          'La toma de signos de pacientes estables se recorre, con aval médico, a las seis de la mañana.',
          'Los botes metálicos se sustituyeron por otros con tapa de cierre lento.',
          'Desde las 22 horas, el pasillo se ilumina a la mitad.',
        ],
      },
      'El sueño promedio pasó de cuatro horas y 50 minutos a seis horas. “Dormir no es un lujo del enfermo, es parte del tratamiento”, sostiene la internista Verónica Solís, coordinadora del estudio. El descanso insuficiente se asocia con más dolor, confusión y una recuperación más lenta.',
      'La parte más complicada fue cambiar las costumbres del personal. El turno nocturno propuso hablar en voz baja, dejar los zapatos de tacón duro en el casillero y reunirse lejos de los cuartos. Durante el primer mes, un foco verde se encendía en la central cuando el pasillo pasaba una hora completa en calma.',
      'Los resultados tienen límites: participaron 126 pacientes de un solo hospital y el sueño se midió con pulseras, no con estudios clínicos. El equipo repetirá el ejercicio en otras dos áreas. El carrito, mientras tanto, conserva su ruta y su horario. Ahora lleva pegado un letrero: “Gracias por no oírme”.',
    ],
  },
  {
    slug: 'parientes-del-ajo-alimentan-a-las-abejas',
    seccion: 'ciencia-y-salud',
    titulo: 'Los parientes del ajo que alimentan a las abejas en la ciudad',
    resumen:
      'Un jardín experimental registró 23 especies de insectos en las flores redondas de los alliums, más que en sus rosales.',
    autores: ['andres-sotelo'],
    foto: 'flores-allium',
    pie: 'Cada esfera está formada por decenas de flores pequeñas.',
    hace: 2950,
    cuerpo: [
      'Parecen fuegos artificiales que alguien dejó clavados en la tierra. Las flores de los alliums, el género al que pertenecen el ajo, la cebolla y el poro, son en realidad muchas flores diminutas reunidas en una esfera. Para una abeja, eso equivale a una mesa con todos los platos servidos.',
      'En un jardín experimental de Texcoco, un grupo de estudiantes contó durante seis semanas a los visitantes de cuatro tipos de plantas. Los alliums recibieron 23 especies de insectos; la lavanda, 19; las margaritas, 15, y los rosales de flor doble, apenas cuatro.',
      { tipo: 'titulo', texto: 'Bonitas, pero cerradas' },
      'La explicación está en la forma. Las rosas de muchos pétalos se seleccionaron para gustar a las personas y suelen esconder el polen o producir muy poco. “Son restaurantes preciosos sin cocina”, dice la entomóloga Edith Nájera, quien dirigió el conteo.',
      'No hace falta un gran terreno. Una cebolla olvidada que germina en la cocina puede plantarse en una maceta de 20 centímetros, con sol directo y poca agua. Si se le permite crecer, dará flores. Conviene no usar insecticidas y escoger también plantas nativas, para que haya alimento todo el año.',
      'Una precaución para los hogares con animales: las plantas de este grupo son tóxicas para perros y gatos, por lo que deben quedar fuera de su alcance. Las abejas, en cambio, las visitan sin problema y, según anotaron los estudiantes, prefieren hacerlo antes del mediodía.',
    ],
  },
]
