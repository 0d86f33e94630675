import { RefreshControl } from 'react-native'
import type { RefreshGestureComponent } from './types'

export const RefreshGesture: RefreshGestureComponent = ({ button: _, ...props }) => <RefreshControl {...props} />
