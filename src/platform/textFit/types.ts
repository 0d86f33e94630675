import type { TextProps } from 'react-native'

export interface TextFit {
  /** False once the text turned out too long for its one line; another text starts anew. */
  fits: boolean
  /** For the element that draws the text. */
  textProps: TextProps
}

export type UseTextFit = (text: string) => TextFit
