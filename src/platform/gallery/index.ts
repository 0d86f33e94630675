import { Asset, requestPermissionsAsync } from 'expo-media-library'
import { captureRef } from 'react-native-view-shot'
import type { Gallery } from './types'

export const gallery: Gallery = {
  capture: (view) => captureRef(view, { format: 'png', quality: 1 }),
  requestAccess: async () => (await requestPermissionsAsync(true)).status === 'granted',
  add: async (uri) => (await Asset.create(uri)).id,
}
