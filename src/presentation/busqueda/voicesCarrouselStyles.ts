import { StyleSheet } from 'react-native'
import { rememberLast } from '../components/rememberLast'

export const createVoicesCarrouselStyles = rememberLast((maxCardWidth: number) =>
  StyleSheet.create({
    item: { width: maxCardWidth },
    card: { width: '100%' },
    pressed: { opacity: 0.7 },
  }),
)
