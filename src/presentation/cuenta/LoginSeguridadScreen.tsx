import { titleScreen } from './titleScreen'

export default titleScreen('Login y Seguridad')
