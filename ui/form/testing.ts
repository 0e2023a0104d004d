type Report = (x: number, y: number, width: number, height: number) => void;

/** Import it first in a test that opens a select: without a phone nothing tells where a field lies. */
const { default: view } = jest.requireActual<{ default: { measureInWindow: jest.Mock } }>(
  '@react-native/jest-preset/jest/MockNativeMethods',
);
view.measureInWindow.mockImplementation((report: Report) => report(16, 300, 358, 46));

jest.mock('react-native-keyboard-controller', () => require('react-native-keyboard-controller/jest'));
jest.mock(
  'react-native-safe-area-context',
  () => require('react-native-safe-area-context/jest/mock').default,
);
jest.mock('react-native-worklets', () => require('react-native-worklets/src/mock'));
