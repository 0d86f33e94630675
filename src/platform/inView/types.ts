import type { View } from 'react-native'

/**
 * Runs `begin` whenever some of the view comes into the window, and what that gave when the last of it is gone. Gives the
 * function that ends it all.
 */
export type WhileInView = (view: View | null, begin: () => () => void) => () => void
