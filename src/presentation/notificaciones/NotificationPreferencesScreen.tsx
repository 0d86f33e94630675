import { pendingScreen } from '@/presentation/navigation/PendingScreen'

export default pendingScreen('Preferencias de notificaciones')
