import { pendingScreen } from '@/presentation/navigation/PendingScreen'

export default pendingScreen('Iniciar sesión')
