export const HEMEROTECA_MESSAGES = {
  loading: 'Cargando hemeroteca...',
  empty: 'No se han encontrado registros de la fecha solicitada.',
  loadError: 'No pudimos cargar la hemeroteca. Intenta de nuevo más tarde.',
}
