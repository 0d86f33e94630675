/** A page of the printed newspaper. */
export interface ImpresoPage {
  id: number
  /** Its number in the newspaper. */
  paginacion: number
  url: string
  urlt: string
  doble: '0' | '1'
  referencia?: string
}

export interface ImpresoEdition {
  /** Such as "20260305"; "" when the service does not say. */
  fecha: string
  paginacion: ImpresoPage[]
}
