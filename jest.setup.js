/* global jest */
const { putForward, start } = require('./club-server/testDay');

// For the app and for the club, which run side by side here.
putForward(start - Date.now());

// These speak to a phone's own code, which no test has. Each brings its stand-in.
jest.mock('react-native-worklets', () => require('react-native-worklets/src/mock'));
jest.mock('react-native-keyboard-controller', () => require('react-native-keyboard-controller/jest'));
jest.mock(
  'react-native-safe-area-context',
  () => require('react-native-safe-area-context/jest/mock').default,
);
// Jest's stand-in for dialogs, a class, never tells that one has come or gone: no other one waits for that. Journeys on a
// phone bring dialogs that do.
jest.mock('@/platform/dialogsWait', () => {
  const { Modal } = require('react-native');
  const { dialogsWait } = jest.requireActual('@/platform/dialogsWait');
  return { dialogsWait: dialogsWait && !Modal.prototype?.isReactComponent };
});
// This one brings none, and reaches for the phone as soon as it is named.
jest.mock('expo-audio', () => ({}));
jest.mock('expo-network', () => ({
  addNetworkStateListener: jest.fn(),
  getNetworkStateAsync: async () => ({ isConnected: true }),
}));

// Nothing tells where a field lies either, and a list opens only at a known place.
const { default: view } = jest.requireActual('@react-native/jest-preset/jest/MockNativeMethods');
view.measureInWindow.mockImplementation((report) => report(16, 300, 358, 46));
