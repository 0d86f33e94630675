jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
)
jest.mock('@react-native-community/netinfo', () => require('./test/connection').netInfo)

// The toolkit's own mock knows no state, and requests wait for a reader who is there.
require('react-native').AppState.currentState = 'active'

// Needs its native part as soon as it is loaded.
jest.mock('expo-video', () => ({
  VideoView: 'VideoView',
  useVideoPlayer: () => ({ play() {} }),
  setVideoCacheSizeAsync: async () => {},
}))
