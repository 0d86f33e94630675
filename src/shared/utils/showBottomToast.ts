import { toast } from '@/platform/toast'

/** A short text near the bottom of the screen. */
export const showBottomToast = (message: string) => toast.show(message)
