/*
 * Supplies a fixed list of motoring articles as plain data, with no functions and no state that
 * changes here. Each record pairs headline fields with a cuerpo array that holds the running text
 * in reading order: bare strings are paragraphs, while objects carry a tipo that marks them as a
 * subheading or a bulleted list. Consumers therefore have to tell strings from objects before
 * reading tipo, texto or items. The import is type-only, so it is erased on compilation and this
 * module loads nothing at run time.
 */
import type { Nota } from '../types'

/**
 * The Nota[] annotation checks each literal and keeps tipo values as exact literals instead of
 * widening them to string. Entries run in ascending hace: 290, 1950, 3420. Figures are repeated as
 * prose, so edit them together: 16 kilowatt hours per 100 km over 1000 km gives the 160 in both
 * resumen and cuerpo, and 160 at 3 pesos gives 480. Nine hours at 10 km per hour gives 90 km. In
 * the road trip, 26 minus 17 litres gives nine. In the plant story, 186 automatic plus 28 human
 * checks make the 214 that the resumen also quotes.
 */
export const autopistas: Nota[] = [
  {
    slug: 'cuanto-cuesta-cargar-un-auto-electrico-en-casa',
    seccion: 'autopistas',
    titulo: 'Cuánto cuesta cargar un auto eléctrico en casa y qué revisar antes',
    resumen:
      'Un recorrido de mil kilómetros al mes consume unos 160 kilowatts hora; la instalación importa tanto como la tarifa.',
    autores: ['julian-barrenechea'],
    foto: 'auto-electrico',
    pie: 'La carga nocturna es la más práctica para quien cuenta con cochera.',
    hace: 290,
    cuerpo: [
      'La pregunta llega siempre antes que la prueba de manejo: ¿y cuánto va a subir el recibo? La respuesta depende de tres números que cualquiera puede calcular: los kilómetros que recorre, lo que consume el auto y lo que paga por cada kilowatt hora.',
      'Un eléctrico compacto gasta cerca de 16 kilowatts hora por cada 100 kilómetros. Quien maneja mil kilómetros al mes necesita, por lo tanto, 160. Con un precio de ejemplo de tres pesos por kilowatt hora, el gasto sería de 480 pesos mensuales. La tarifa real aparece en el recibo y varía según la zona y el consumo.',
      { tipo: 'titulo', texto: 'Primero, el electricista' },
      'El ingeniero Raúl Esquerra, que ha revisado más de 300 cocheras, pide no empezar por el cargador. “La mitad de las casas que visito tiene el cableado de cuando lo más potente era la plancha”, dice. Una conexión vieja puede calentarse durante las horas que dura la carga.',
      {
        tipo: 'lista',
        items: [
          'Solicitar un circuito exclusivo con su propia protección.',
          'Comprobar la conexión a tierra.',
          'Evitar extensiones y adaptadores.',
          'Preguntar si conviene contratar un medidor aparte.',
        ],
      },
      'Con un enchufe doméstico, el auto recupera unos 10 kilómetros por hora; con un cargador de pared, entre 35 y 45. Para la mayoría, la primera opción alcanza: en nueve horas se reponen 90 kilómetros, más de lo que recorre al día un conductor urbano.',
      'En edificios, el reto es la convivencia. La administradora Ivonne Castañón recomienda llevar a la asamblea un proyecto con costos y medidores separados. “Cuando la gente ve que nadie va a pagar la luz del vecino, la conversación cambia”, afirma. En su edificio ya hay seis cajones con carga.',
    ],
  },
  {
    slug: 'un-puente-y-cien-curvas-por-la-sierra',
    seccion: 'autopistas',
    titulo: 'Un puente y cien curvas: la sierra de Durango se maneja sin prisa',
    resumen:
      'La ruta hacia Mazatlán ofrece dos caminos muy distintos; elegir bien depende del tiempo, el clima y el estómago.',
    autores: ['ines-valtierra', 'julian-barrenechea'],
    foto: 'puente-sierra',
    pie: 'Los puentes de la autopista redujeron a la mitad el tiempo para cruzar la sierra.',
    hace: 1950,
    cuerpo: [
      'Entre Durango y Mazatlán hay una sierra y dos opiniones. La autopista la cruza por puentes y túneles en unas tres horas. La carretera libre la rodea, la trepa y la piensa, curva tras curva, en seis o más. Probamos ambas con el mismo auto: una de ida y otra de regreso.',
      'La autopista tiene más de 60 túneles y un puente que pasa a unos 400 metros sobre el río. El pavimento es bueno, pero los cambios de luz cansan: conviene quitarse los lentes oscuros, encender los faros y dejar más distancia de la habitual. Hay pocas gasolineras, así que el tanque debe salir lleno.',
      { tipo: 'titulo', texto: 'Por la libre' },
      'El camino antiguo recompensa de otra manera. Huele a pino, tiene miradores sin barandal y puestos donde se vende queso, pan y café. En uno de ellos, Amparo Villalpando lleva la cuenta de los que llegan mareados. “De cada 10, cuatro me piden limón”, dice, y ya lo tiene partido.',
      {
        tipo: 'lista',
        items: [
          'Salir temprano: la neblina suele aparecer por la tarde.',
          'Usar el motor para frenar en las bajadas largas.',
          'Descargar el mapa, porque la señal se pierde.',
          'No rebasar en curva, aunque el camión parezca invitarlo.',
        ],
      },
      'Nuestro auto, un sedán de cuatro cilindros, gastó 17 litros por la autopista y 26 por la libre. Son nueve litros de diferencia que se compensan en parte con el peaje. El tiempo, en cambio, no se compensa: o se tiene o no se tiene.',
      'La recomendación es de sentido común. Con niños, lluvia o compromisos, la autopista. Con un día libre, luz de sobra y un conductor descansado, la otra. Eso sí, después de las cien curvas, el primer tramo recto frente al mar se agradece como un vaso de agua.',
    ],
  },
  {
    slug: 'asi-se-revisa-un-auto-en-la-linea-de-ensamble',
    seccion: 'autopistas',
    titulo: 'Así se revisa un auto nuevo antes de que toque la calle',
    resumen:
      'En una planta de Guanajuato, cada vehículo pasa 214 pruebas; la última la hace una persona con los ojos cerrados.',
    autores: ['julian-barrenechea'],
    foto: 'fabrica',
    pie: 'Los brazos robóticos sueldan; las personas escuchan, tocan y deciden.',
    hace: 3420,
    cuerpo: [
      'Los robots sueldan, levantan y atornillan con una precisión de décimas de milímetro. Pero al final de la línea, en una cabina silenciosa, Graciela Montiel se sienta en el auto, cierra los ojos y pasa la mano por el tablero. Busca algo que las máquinas todavía no saben nombrar: un rechinido que aún no existe.',
      'La planta, en el Bajío, arma 52 vehículos por hora. A cada uno se le hacen 214 pruebas: 186 son automáticas y 28 dependen de una persona. Entre las primeras están la alineación, los frenos y la lluvia artificial; entre las segundas, el sonido de las puertas y el tacto de los botones.',
      { tipo: 'titulo', texto: 'Cuatro minutos de tormenta' },
      'La prueba de agua es la más vistosa. El auto entra en un túnel y recibe durante cuatro minutos la lluvia de una tormenta fuerte. Después, un inspector revisa con una lámpara las alfombras y la cajuela. Si encuentra una gota, el vehículo se aparta y se rastrea el sello defectuoso.',
      'De cada mil autos, 31 regresan a un área de ajuste, casi siempre por detalles menores. “Preferimos que se quede una hora con nosotros y no un día en el taller del cliente”, explica Ramiro Quezada, jefe de calidad. Los datos se revisan cada mañana, de pie y en 10 minutos.',
      '¿Qué puede aprender de esto quien recoge un auto nuevo? A no firmar de inmediato. Montiel sugiere abrir y cerrar todas las puertas, probar cada luz, encender el aire y manejar 10 minutos sin radio. “El coche habla desde el primer día”, asegura. “Nada más hay que dejarlo”.',
    ],
  },
]
