import { pendingScreen } from '@/presentation/navigation/PendingScreen'

export default pendingScreen('Hemeroteca')
