import { useEffect, useState, type PropsWithChildren } from 'react'
import { StyleSheet, View } from 'react-native'
import { useBackKey } from '@/platform/backKey'
import { Coverable } from '@/platform/coverable'
import { useVerMasModal } from '@/application/layout/useVerMasModal'
import { overlayOnDemand } from '@/presentation/overlays/overlayOnDemand'
import { Shield } from '@/presentation/overlays/Shield'
import { scheduleIdleTask } from '@/shared/utils/scheduleIdleTask'

const load = () => import('./VerMasOverlay').then((unit) => unit.VerMasOverlay)
const VerMasOverlay = overlayOnDemand(load)

/** Holds what stands above the bottom bar, and the "Ver más" sheet that covers it. */
export function ModalLayer({ children }: PropsWithChildren) {
  const { isOpen, close } = useVerMasModal()
  const [isCovered, setIsCovered] = useState(false)
  useBackKey(isOpen, close)

  // So that the first tap finds the sheet there.
  useEffect(() => {
    const task = scheduleIdleTask(() => void load().catch(() => {}), { timeout: 5000 })
    return task.cancel
  }, [])

  return (
    <View style={styles.layer}>
      <Coverable isCovered={isCovered} style={styles.layer}>
        {children}
      </Coverable>
      <VerMasOverlay visible={isOpen} onClose={close} onCover={setIsCovered} />
      <Shield front={isOpen ? 'ver-mas' : undefined} />
    </View>
  )
}

const styles = StyleSheet.create({ layer: { flex: 1 } })
