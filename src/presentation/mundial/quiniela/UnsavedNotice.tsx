import { Text } from 'react-native'
import { quinielaStyles as shared } from './quinielaStyles'

/** After the lock, to who had picks that were never saved. */
export const UnsavedNotice = () => (
  <Text style={shared.text}>Los cambios que no guardaste antes del cierre no cuentan.</Text>
)
