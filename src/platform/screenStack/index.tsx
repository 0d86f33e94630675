import type { StackOptions, StackScreenComponent } from './types'

export const stackOptions: StackOptions = { headerShown: false, gestureEnabled: false }

/** The stack covers and uncovers screens by itself. */
export const StackScreen: StackScreenComponent = ({ children }) => <>{children}</>
