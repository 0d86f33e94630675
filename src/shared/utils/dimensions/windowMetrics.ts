import { Dimensions } from 'react-native'

const launch = Dimensions.get('window')

/** The window's size at the start of the app, for what needs one before or outside every screen. */
export const getWindowMetricsSnapshot = () => ({ width: launch.width || 360, height: launch.height || 640 })
