import { pendingScreen } from '@/presentation/navigation/PendingScreen'

export default pendingScreen('Perfil del club')
