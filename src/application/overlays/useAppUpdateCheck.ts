import { useEffect, useState } from 'react'
import { AppUpdateService } from '@/infrastructure/services/updates/AppUpdateService'
import { isFeatureEnabled } from '@/shared/config/featureFlags'
import type { AppUpdateInfo } from '@/shared/utils/parsers/parseAppUpdateResponse'

/** Late enough to leave the first screen alone. */
const CHECK_DELAY_MS = 1500

interface UpdateCheck {
  /** null before the newspaper has answered, and after a failure. */
  updateInfo: AppUpdateInfo | null
  isChecking: boolean
  error: string | null
}

/** What the newspaper says about this version of the app, once it has been asked. */
export function useAppUpdateCheck() {
  const [check, setCheck] = useState<UpdateCheck>(() => ({
    updateInfo: null,
    isChecking: isFeatureEnabled('ENABLE_UPDATE_CHECK'),
    error: null,
  }))

  useEffect(() => {
    if (!isFeatureEnabled('ENABLE_UPDATE_CHECK')) return
    const ask = async () => {
      const updateInfo = await AppUpdateService.getInstance().checkForUpdate()
      setCheck({ updateInfo, isChecking: false, error: updateInfo ? null : 'Update check returned null' })
    }
    const timer = setTimeout(() => void ask(), CHECK_DELAY_MS)
    return () => clearTimeout(timer)
  }, [])

  return check
}
