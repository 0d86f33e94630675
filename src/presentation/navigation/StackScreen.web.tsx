import { useIsFocused } from '@react-navigation/native'
import type { PropsWithChildren } from 'react'
import { View } from 'react-native'
import { colors } from '@/presentation/theme/colors'

/** Hides a covered screen from eye, touch and keyboard while it keeps its layout. */
export function StackScreen({ children }: PropsWithChildren) {
  const contentVisibility = useIsFocused() ? 'visible' : 'hidden'
  return <View style={[{ flex: 1, backgroundColor: colors.white }, { contentVisibility } as object]}>{children}</View>
}
