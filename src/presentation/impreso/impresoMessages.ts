export const IMPRESO_MESSAGES = {
  loading: 'Cargando impreso...',
  empty: 'No hay paginas disponibles para esta edicion.',
  loadError: 'No pudimos cargar el impreso. Intenta de nuevo mas tarde.',
}
