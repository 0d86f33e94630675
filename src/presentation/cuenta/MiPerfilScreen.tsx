import { titleScreen } from './titleScreen'

export default titleScreen('Mi Perfil')
