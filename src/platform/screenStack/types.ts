import type { NativeStackNavigationOptions } from '@react-navigation/native-stack'
import type { ComponentType } from 'react'
import type { ViewProps } from 'react-native'

export type StackOptions = NativeStackNavigationOptions

/** Holds one screen of the stack. The style is its ground. */
export type StackScreenComponent = ComponentType<ViewProps>
