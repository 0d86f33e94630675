import type { Autor } from './types'

export const autores: Autor[] = [
  { id: 'elena-arriaga', nombre: 'Elena Arriaga', cargo: 'Reportera de Nación', retrato: 'retrato-1' },
  { id: 'tomas-olvera', nombre: 'Tomás Olvera', cargo: 'Reportero de Metrópoli', retrato: 'retrato-2' },
  { id: 'ines-valtierra', nombre: 'Inés Valtierra', cargo: 'Corresponsal', retrato: 'retrato-3' },
  { id: 'julian-barrenechea', nombre: 'Julián Barrenechea', cargo: 'Editor de Cartera', retrato: 'retrato-4' },
  { id: 'marisol-cantu', nombre: 'Marisol Cantú', cargo: 'Reportera de Deportes', retrato: 'retrato-5' },
  { id: 'rafael-quintanar', nombre: 'Rafael Quintanar', cargo: 'Crítico de cine', retrato: 'retrato-6' },
  { id: 'lucia-montesdeoca', nombre: 'Lucía Montesdeoca', cargo: 'Reportera de Cultura', retrato: 'retrato-7' },
  { id: 'andres-sotelo', nombre: 'Andrés Sotelo', cargo: 'Ciencia y Salud', retrato: 'retrato-8' },
  { id: 'beatriz-lozada', nombre: 'Beatriz Lozada', cargo: 'Columnista', retrato: 'retrato-9' },
  { id: 'ernesto-palafox', nombre: 'Ernesto Palafox', cargo: 'Columnista', retrato: 'retrato-10' },
  { id: 'nadia-ferreira', nombre: 'Nadia Ferreira', cargo: 'Columnista', retrato: 'retrato-11' },
  { id: 'gaston-ibarrola', nombre: 'Gastón Ibarrola', cargo: 'Cartonista', retrato: 'retrato-12' },
]
