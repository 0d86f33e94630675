import { useNavigation } from '@react-navigation/native'
import { useHeaderNoteConfig } from '@/application/contexts/HeaderNoteProvider'
import { pendingScreen } from '@/presentation/navigation/PendingScreen'

const PendingTags = pendingScreen('Tema')

export default function TagsScreen() {
  const { goBack } = useNavigation()
  useHeaderNoteConfig({ onBack: goBack })
  return <PendingTags />
}
