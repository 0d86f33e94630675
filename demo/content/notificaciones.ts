/** What the newsroom has sent to readers' phones, newest first. Each names the note that it opens. */
export const avisos = [
  { nota: 'diputados-aprueban-ley-archivos-comunitarios', texto: 'Diputados aprueban la ley de archivos comunitarios' },
  { nota: 'final-del-torneo-se-va-a-tiempos-extra', texto: 'La final se va a tiempos extra: síguela minuto a minuto' },
  { nota: 'ciudad-estrena-ciclovia', texto: 'Abre hoy la ciclovía: aquí, el mapa de los 12 kilómetros' },
  { nota: 'elogio-de-la-banqueta-ancha', texto: 'Una columna para leer caminando' },
  {
    nota: 'inflacion-baja-a-3-8-por-ciento',
    texto: 'La inflación baja a 3.8 por ciento. Qué significa para tu bolsillo',
  },
  { nota: 'marea-tranvia-agota-tres-noches-en-monterrey', texto: 'Marea Tranvía agota tres noches en Monterrey' },
  { nota: 'lluvias-en-vivo', texto: 'Lluvias: las carreteras cerradas y los albergues abiertos' },
  { nota: 'restauran-mural-frente-a-los-visitantes', texto: 'Restauran un mural frente a quien quiera mirar' },
  { nota: 'renata-villaseca-llega-a-cien-goles-en-la-liga', texto: 'Cien goles: Renata Villaseca hace historia' },
]
