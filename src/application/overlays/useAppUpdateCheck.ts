import { useEffect, useState } from 'react'
import { AppUpdateService } from '@/infrastructure/services/updates/AppUpdateService'
import { isFeatureEnabled } from '@/shared/config/featureFlags'
import type { AppUpdateInfo } from '@/shared/utils/parsers/parseAppUpdateResponse'

/** Late enough to leave the first screen alone. */
const CHECK_DELAY_MS = 1500

/** What the newspaper says about this version of the app, once it has been asked; null before and after a failure. */
export function useAppUpdateCheck() {
  const [updateInfo, setUpdateInfo] = useState<AppUpdateInfo | null>(null)

  useEffect(() => {
    if (!isFeatureEnabled('ENABLE_UPDATE_CHECK')) return
    const check = async () => setUpdateInfo(await AppUpdateService.getInstance().checkForUpdate())
    const timer = setTimeout(() => void check(), CHECK_DELAY_MS)
    return () => clearTimeout(timer)
  }, [])

  return updateInfo
}
