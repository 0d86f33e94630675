import { useState } from 'react'
import type { AppUpdateInfo } from '@/shared/utils/parsers/parseAppUpdateResponse'
import { overlayOnDemand } from './overlayOnDemand'

const AppUpdateCard = overlayOnDemand(() => import('./AppUpdateCard').then((unit) => unit.AppUpdateCard))

interface AppUpdateModalProps {
  updateInfo: AppUpdateInfo | null
  onDismiss?: () => void
}

/** Asks for a newer version of the app when the newspaper wants one. Put off, it stays away until the next start. */
export function AppUpdateModal({ updateInfo, onDismiss }: AppUpdateModalProps) {
  const [isPutOff, setIsPutOff] = useState(false)
  if (!updateInfo || updateInfo.updateMode === 'none') return null

  const putOff = () => {
    setIsPutOff(true)
    onDismiss?.()
  }
  return <AppUpdateCard visible={!isPutOff} updateInfo={updateInfo} onPutOff={putOff} />
}
