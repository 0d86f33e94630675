import { Text } from 'react-native'
import { quinielaStyles as shared } from './quinielaStyles'

export const UNSAVED = 'Los cambios que no guardaste antes del cierre no cuentan.'

/** After the lock, to who had picks that were never saved. */
export const UnsavedNotice = () => <Text style={shared.text}>{UNSAVED}</Text>
