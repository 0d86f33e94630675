/**
 * Makes the mocked window measurement call back at once with x 0, width 300 and the chosen top and
 * height, until the next call replaces them.
 */
interface NativeMethods {
  measureInWindow: jest.Mock<void, [(x: number, y: number, width: number, height: number) => void]>
}

const { default: native } = jest.requireActual<{ default: NativeMethods }>(
  '@react-native/jest-preset/jest/MockNativeMethods',
)

/** Lets every view measure itself at this place. */
export const placeInWindow = (top: number, height: number) =>
  void native.measureInWindow.mockImplementation((done) => done(0, top, 300, height))
