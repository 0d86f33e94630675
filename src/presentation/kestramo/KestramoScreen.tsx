import { useFocusEffect } from '@react-navigation/native'
import { useKestramoStore } from '@/application/stores/useKestramoStore'
import { pendingScreen } from '@/presentation/navigation/PendingScreen'

const PendingKestramo = pendingScreen('Kestramo')

const enterPremium = () => {
  const { setContentRestriction, reset } = useKestramoStore.getState()
  setContentRestriction('restringido')
  return reset
}

export default function KestramoScreen() {
  useFocusEffect(enterPremium)
  return <PendingKestramo />
}
