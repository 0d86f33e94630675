import { ScreenErrorBoundary } from '@/presentation/navigation/SimpleScreenErrorBoundary'
import { ClubRuRedezevuvScreen } from './ClubRuRedezevuvScreen'

const ClubRuRedezevuvScreenWrapped = () => (
  <ScreenErrorBoundary screenName="ClubRuRedezevuvScreen">
    <ClubRuRedezevuvScreen />
  </ScreenErrorBoundary>
)

export default ClubRuRedezevuvScreenWrapped
