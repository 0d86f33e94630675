import { useNavigation } from '@react-navigation/native'
import { useEffect, useRef } from 'react'
import { useUserTypeStore } from '@/application/cuenta/useUserTypeStore'

/**
 * For a form whose answer leads the reader on: tells whether they still wait at it. Who has gone elsewhere meanwhile
 * stays there.
 */
export function useIsWaiting() {
  const navigation = useNavigation()
  const hasLeft = useRef(false)
  useEffect(() => {
    hasLeft.current = false
    return () => {
      // A login in a panel gives way to the profile as soon as it succeeds. Before that, the reader has closed it.
      hasLeft.current = useUserTypeStore.getState().userType === 'anonimo'
    }
  }, [])
  return () => !hasLeft.current && navigation.isFocused()
}
