import { create } from 'zustand'
import type { DeviceRecord, UserType } from '@/domain/entities/usuario'
import { getWindowMetricsSnapshot } from '@/shared/utils/dimensions/windowMetrics'

interface UserTypeState {
  userType: UserType
  currentDevice: DeviceRecord | null
}

export const useUserTypeStore = create<UserTypeState>()(() => {
  const { width, height } = getWindowMetricsSnapshot()
  return { userType: 'anonimo', currentDevice: { deviceWidth: width, deviceHeight: height } }
})
