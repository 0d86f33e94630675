/**
 * Holds the newspaper's standing pages, such as help, terms and contact, as HTML fragments in an
 * array whose element type is written inline. Each cuerpo is a template literal trimmed once, when
 * the module loads: that drops the line breaks next to the backticks, so the string starts at its
 * first <p>, while the breaks between elements stay. A backtick or a dollar sign with an opening
 * brace inside the text would need escaping. Pages have no id and mention one another by title in
 * prose, so renaming “Contacto” or “Preguntas frecuentes” means searching the other bodies.
 * Headings can repeat across pages, as “Nuestros principios” does.
 */
export const paginasEstaticas: { titulo: string; comentario: string; cuerpo: string }[] = [
  {
    titulo: 'Preguntas frecuentes',
    comentario: '',
    cuerpo: `
<p>Reunimos aquí las dudas que más nos hacen llegar los lectores de la aplicación de El Trevandal.</p>
<h2>¿Cómo cambio el tamaño de la letra?</h2>
<p>Abra cualquier nota y toque el botón “A”. El texto cambiará de tamaño para que lo lea con comodidad.</p>
<h2>¿Dónde encuentro las secciones?</h2>
<p>En el menú de la aplicación. Ahí están todas las secciones del diario, desde Nación y Metrópoli hasta Cultura, Deportes y Destinos.</p>
<h2>¿Cómo busco una nota?</h2>
<p>Use el buscador y escriba una o varias palabras del tema que le interesa. Entre más precisas sean, más fácil será encontrar la nota.</p>
<h2>¿Puedo leer sin conexión?</h2>
<p>Sí. Las notas que quedaron guardadas en su teléfono pueden leerse aunque no tenga internet. Para ver las más recientes necesitará conectarse de nuevo.</p>
<h2>¿Por qué no aparece una fotografía?</h2>
<p>Lo más común es que la conexión sea lenta o se haya interrumpido. Revise su red y vuelva a abrir la nota.</p>
<h2>Encontré un error en una nota, ¿qué hago?</h2>
<p>Agradecemos que nos lo señale. En la página “Contacto” explicamos qué datos nos ayudan a revisarlo.</p>
`.trim(),
  },
  {
    titulo: 'Términos y Condiciones',
    comentario: '',
    cuerpo: `
<p>Al usar la aplicación de El Trevandal, usted acepta estas condiciones. Las escribimos de la manera más clara posible para que pueda leerlas completas.</p>
<h2>Uso de la aplicación</h2>
<p>La aplicación sirve para leer e informarse. Puede consultar sus secciones, buscar notas y leer las que estén guardadas en su teléfono, siempre para uso personal.</p>
<h2>Derechos sobre los contenidos</h2>
<p>Los textos, fotografías, ilustraciones y cartones pertenecen a El Trevandal o a sus autores. Usted puede citar fragmentos breves si menciona la fuente. Para reproducir una obra completa necesita autorización por escrito.</p>
<h2>Lo que pedimos a los lectores</h2>
<ul>
<li>No alterar los contenidos ni presentarlos como propios.</li>
<li>No usar la aplicación para copiar notas de forma masiva.</li>
<li>No interferir con su funcionamiento.</li>
</ul>
<h2>Disponibilidad</h2>
<p>Trabajamos para que el servicio funcione todos los días, pero puede interrumpirse por mantenimiento o por causas ajenas al diario.</p>
<h2>Opinión y enlaces</h2>
<p>Las columnas y los cartones expresan el punto de vista de quien los firma. Cuando una nota enlaza a otro sitio, ese sitio responde por lo que publica.</p>
<h2>Cambios</h2>
<p>Si modificamos estas condiciones, publicaremos la nueva versión en esta misma página.</p>
`.trim(),
  },
  {
    titulo: 'Aviso',
    comentario: 'Política de Privacidad',
    cuerpo: `
<p>En El Trevandal creemos que informarse no debe costarle su privacidad. Esta página explica, en palabras sencillas, cómo entendemos el cuidado de sus datos.</p>
<h2>Nuestros principios</h2>
<ul>
<li>Pedir sólo los datos necesarios y explicar para qué se usan.</li>
<li>No publicar el nombre ni las palabras de un lector sin su permiso.</li>
<li>Escuchar a quien desee consultar, corregir o eliminar sus datos.</li>
</ul>
<h2>Lo que se guarda en su teléfono</h2>
<p>La aplicación conserva en el teléfono lo que necesita para funcionar, como las notas que pueden leerse sin conexión.</p>
<h2>Cuando usted nos escribe</h2>
<p>Si se comunica con la redacción, usaremos sus datos para atender su mensaje.</p>
<h2>Contenido de otros sitios</h2>
<p>Algunas notas incluyen enlaces o materiales de terceros. Al abrirlos se aplican las reglas de privacidad de esos sitios, que le recomendamos leer.</p>
<h2>Dudas sobre sus datos</h2>
<p>En la página “Contacto” le decimos cómo dirigirse a nosotros.</p>
`.trim(),
  },
  {
    titulo: 'Código de Ética',
    comentario: '',
    cuerpo: `
<p>La confianza de los lectores se gana cada día y se puede perder en una sola línea. Éstas son las reglas con las que trabaja la redacción de El Trevandal.</p>
<h2>Verificar antes de publicar</h2>
<p>Preferimos llegar después con un dato cierto que antes con un rumor. Toda información relevante se confirma con más de una fuente o con documentos.</p>
<h2>Escuchar a todas las partes</h2>
<p>Quien es señalado en una nota tiene derecho a responder antes de la publicación, con tiempo suficiente y en condiciones justas.</p>
<h2>Separar los hechos de la opinión</h2>
<p>Las noticias informan; las columnas opinan y llevan firma. La publicidad se identifica como tal y no influye en la cobertura.</p>
<h2>Cuidar a las personas</h2>
<ul>
<li>Protegemos la identidad de niñas, niños y víctimas.</li>
<li>Respetamos el duelo y la vida privada.</li>
<li>Evitamos palabras e imágenes que humillen o discriminen.</li>
<li>Guardamos el secreto de las fuentes que lo necesitan.</li>
</ul>
<h2>Independencia</h2>
<p>Nuestros periodistas no aceptan regalos, viajes ni pagos de las personas sobre las que escriben.</p>
<h2>Corregir</h2>
<p>Cuando nos equivocamos, lo reconocemos y lo corregimos en la misma nota, sin esconder el error.</p>
`.trim(),
  },
  {
    titulo: 'Directorio',
    comentario: '',
    cuerpo: `
<p>El Trevandal es el trabajo diario de reporteros, editores, fotógrafos, diseñadores y desarrolladores. Éstas son las personas que firman sus páginas.</p>
<h2>Información</h2>
<ul>
<li>Elena Arriaga, reportera de Nación</li>
<li>Tomás Olvera, reportero de Metrópoli</li>
<li>Inés Valtierra, corresponsal</li>
<li>Julián Barrenechea, editor de Cartera</li>
<li>Marisol Cantú, reportera de Deportes</li>
</ul>
<h2>Cultura, ciencia y espectáculos</h2>
<ul>
<li>Lucía Montesdeoca, reportera de Cultura</li>
<li>Rafael Quintanar, crítico de cine</li>
<li>Andrés Sotelo, Ciencia y Salud</li>
</ul>
<h2>Opinión</h2>
<ul>
<li>Beatriz Lozada, columnista</li>
<li>Ernesto Palafox, columnista</li>
<li>Nadia Ferreira, columnista</li>
<li>Gastón Ibarrola, cartonista</li>
</ul>
`.trim(),
  },
  {
    titulo: 'Contacto',
    comentario: '',
    cuerpo: `
<p>Un periódico también se hace con lo que cuentan sus lectores. Nos interesa saber qué le sirvió, qué le faltó y qué debemos corregir.</p>
<h2>Para señalar un error</h2>
<p>Incluya estos datos, que nos permiten revisarlo pronto:</p>
<ul>
<li>el título de la nota,</li>
<li>la frase o el dato que considera equivocado, y</li>
<li>si la tiene, la fuente que lo confirma.</li>
</ul>
<h2>Para proponer un tema</h2>
<p>Cuéntenos en pocas líneas qué ocurre, dónde y a quién afecta. Leemos todas las propuestas, aunque no siempre podamos publicarlas.</p>
<h2>Para reportar un problema con la aplicación</h2>
<p>Díganos qué modelo de teléfono usa, qué estaba haciendo y qué apareció en la pantalla. Antes, le sugerimos consultar las “Preguntas frecuentes”.</p>
<h2>Por carta o en persona</h2>
<p>Redacción de El Trevandal, Casa Trevandal, Centro Histórico, Ciudad de México.</p>
`.trim(),
  },
  {
    titulo: 'Historia',
    comentario: '',
    cuerpo: `
<p>El Trevandal nació en una imprenta del centro de la Ciudad de México, con una mesa larga, dos máquinas de escribir y una idea sencilla: contar el país con claridad.</p>
<h2>Los primeros ejemplares</h2>
<p>La edición inicial tuvo ocho páginas y una errata en la portada. Los fundadores la enmarcaron. Todavía cuelga en la redacción, para que nadie olvide leer dos veces.</p>
<h2>Crecer con los lectores</h2>
<p>Con los años llegaron las secciones de Cartera, Deportes y Cultura, los corresponsales en los estados y los cartones que muchos buscan antes que la primera plana. Varias de ellas nacieron de cartas que pedían temas ausentes.</p>
<h2>Del papel a la pantalla</h2>
<p>Hoy una parte de nuestros lectores nos acompaña desde el teléfono. Cambió la manera de pasar la página, pero no el oficio:</p>
<ul>
<li>ir al lugar,</li>
<li>preguntar con respeto,</li>
<li>comprobar lo que nos dicen, y</li>
<li>escribirlo de modo que se entienda.</li>
</ul>
<p>La mesa larga sigue en uso. Ahí se decide, cada tarde, qué merece contarse mañana.</p>
`.trim(),
  },
  {
    titulo: 'Publicidad',
    comentario: '',
    cuerpo: `
<p>Los anuncios ayudan a sostener el trabajo de la redacción. Por respeto a los lectores y a los propios anunciantes, los publicamos con reglas claras.</p>
<h2>Nuestros principios</h2>
<ul>
<li>Todo anuncio debe distinguirse a simple vista de una noticia.</li>
<li>Ningún anunciante revisa, modifica ni detiene una nota.</li>
<li>No aceptamos mensajes engañosos, discriminatorios o contrarios a la ley.</li>
<li>La publicidad no debe impedir la lectura.</li>
</ul>
<h2>Para anunciarse</h2>
<p>Escríbanos a la dirección que aparece en “Contacto”, con atención al área de Publicidad. Indique qué desea anunciar, en qué fechas y a qué público se dirige.</p>
<h2>Si un anuncio le parece indebido</h2>
<p>Avísenos con el nombre del anunciante y el lugar donde lo vio. Lo revisaremos y, si incumple estas reglas, lo retiraremos.</p>
`.trim(),
  },
]
