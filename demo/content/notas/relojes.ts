/*
 * Supplies two articles about mechanical watches as plain literal data, typed as Nota so that the
 * compiler checks their shape. Nothing is computed, fetched or sorted here: importing the module
 * yields the array exactly as written. Each article keeps its heading fields beside a body whose
 * entries are read in order, and those entries mix bare strings for paragraphs with objects tagged
 * by tipo for subheadings, a list and a pointer to another note. Code that walks a body therefore
 * has to tell a string from an object before it looks at tipo.
 */
import type { Nota } from '../types'

/**
 * The figures in the first article depend on one another, so change them together: 28,800 beats an
 * hour is 480 a minute and 8 a second, which gives the eight in resumen, and 8 × 86,400 × 365 is
 * 252,288,000, the "más de 252 millones" a year. At that rate the 100 changes of direction in the
 * opening paragraph take 12.5 seconds. Authors are given as lower-case keys, not printable names,
 * and the second article has two, so autores must be read as a list. The closing referencia
 * carries only a slug, so renaming the note it points to means editing the string here too.
 */
export const relojes: Nota[] = [
  {
    slug: 'que-pasa-dentro-de-un-reloj-mecanico',
    seccion: 'tiempo-de-relojes',
    titulo: 'Qué pasa dentro de un reloj mecánico mientras usted lee esto',
    resumen:
      'Un resorte, un freno y una rueda que cambia de dirección ocho veces por segundo bastan para medir el día.',
    autores: ['julian-barrenechea'],
    foto: 'relojeria',
    pie: 'Los rubíes sintéticos reducen la fricción en los puntos de giro.',
    hace: 272,
    cuerpo: [
      'En el tiempo que toma leer este párrafo, la pieza más inquieta de un reloj mecánico habrá cambiado de dirección más de 100 veces. Se llama volante, mide cerca de un centímetro y tiene una sola tarea: ir y volver. Todo lo demás existe para empujarlo o para contar sus pasos.',
      'La energía viene de un resorte enrollado, el que se tensa al girar la corona. Si se soltara de golpe, las manecillas darían vueltas como un ventilador. Para evitarlo hay un freno, el escape, que deja pasar la fuerza a sorbos. Ese tope que se abre y se cierra es el tictac.',
      { tipo: 'titulo', texto: 'Las cuentas del segundero' },
      'Muchos relojes actuales dan 28 mil 800 golpes por hora, es decir, 480 por minuto y ocho por segundo. Por eso el segundero parece deslizarse. En un año son más de 252 millones. “Ningún motor doméstico trabaja así, sin descanso y con una gota de aceite”, dice el relojero Aurelio Santacruz.',
      'La precisión también tiene límites. Un buen mecanismo puede adelantarse o atrasarse unos segundos al día por el calor, los golpes o la posición en que pasa la noche. Santacruz aconseja dejarlo siempre de la misma manera y observarlo una semana antes de llevarlo a ajustar.',
      {
        tipo: 'lista',
        items: [
          'Dar cuerda a la misma hora, sin forzar el tope.',
          'Alejarlo de bocinas e imanes.',
          'No cambiar la fecha entre las nueve de la noche y las tres de la mañana.',
          'Llevarlo a servicio cada cinco años, aunque funcione.',
        ],
      },
      'Un reloj de cuarzo cuesta menos y se equivoca mucho menos. Quien elige uno mecánico no busca la hora exacta, que ya está en el teléfono. Busca, quizá, la compañía de una máquina que sólo sigue andando si alguien se acuerda de ella.',
    ],
  },
  {
    slug: 'viajar-con-reloj-mecanico-sin-perder-la-hora',
    seccion: 'tiempo-de-relojes',
    titulo: 'Cómo viajar con un reloj mecánico sin perder la hora ni la calma',
    resumen:
      'Del cambio de huso al arco de seguridad, cinco dudas frecuentes de quienes vuelan con una máquina en la muñeca.',
    autores: ['julian-barrenechea', 'ines-valtierra'],
    foto: 'avion-desde-arriba',
    pie: 'Un vuelo largo puede cruzar varios husos horarios antes de la cena.',
    hace: 2760,
    cuerpo: [
      'El teléfono cambia de hora solo, sin preguntar y a veces sin acertar. El reloj de muñeca, en cambio, aterriza con la hora de casa. Hay viajeros que lo corrigen al despegar y otros que lo dejan así hasta el regreso, para saber si es buen momento de llamar a su madre.',
      'Moverlo es sencillo: se extrae la corona y se giran las manecillas siempre hacia adelante, salvo que el instructivo permita lo contrario. Si hay calendario, conviene pasar por la medianoche con calma y comprobar que la fecha cambie una sola vez.',
      { tipo: 'titulo', texto: 'Presión, imanes y maletas' },
      'La presión de la cabina no lo daña. Los arcos de seguridad tampoco suelen afectarlo, aunque el cierre magnético de un bolso o de una funda sí puede hacerlo: si de pronto se adelanta varios minutos al día, lo probable es que se haya magnetizado. Un relojero lo resuelve en menos de un minuto.',
      'Lo que nunca debe hacerse es documentarlo. “En la maleta se golpea, se enfría y se pierde”, enumera la relojera Matilde Abundis, que ha reparado todas las combinaciones. Recomienda llevarlo puesto o envuelto en un calcetín, dentro del equipaje de mano.',
      'Para quienes viajan seguido existen modelos con una manecilla adicional que señala la hora de otro lugar. Son útiles, pero no indispensables. Abundis usa un método más económico: lleva el reloj con la hora de Guadalajara y pregunta la local a la gente. “Así empieza la mitad de mis amistades”.',
      { tipo: 'referencia', nota: 'un-reloj-detenido-no-esta-muerto' },
    ],
  },
]
