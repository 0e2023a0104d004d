// What a phone's own code does for the app. The rest is real, React Native's dialogs among it.
import { NativeModules } from 'react-native';

jest.unmock('react-native/Libraries/Modal/Modal');
jest.mock('react-native/Libraries/Modal/RCTModalHostViewNativeComponent', () =>
  jest.requireActual('./dialogs'),
);

// The phone tells of both by events.
jest.unmock('react-native/Libraries/AppState/AppState');
jest.unmock('react-native/Libraries/Linking/Linking');
const events = { addListener: () => {}, removeListeners: () => {} };
const links = { ...events, getInitialURL: async () => null };
Object.assign(NativeModules, {
  AppState: {
    ...events,
    getConstants: () => ({ initialAppState: 'active' }),
    getCurrentAppState: () => {},
  },
  Linking: links,
  IntentAndroid: links,
});

jest.mock('expo-secure-store', () => {
  const secrets = new Map<string, string>();
  return {
    getItemAsync: async (name: string) => secrets.get(name) ?? null,
    setItemAsync: async (name: string, value: string) => void secrets.set(name, value),
    deleteItemAsync: async (name: string) => void secrets.delete(name),
  };
});

jest.mock('expo-local-authentication', () => ({
  AuthenticationType: { FACIAL_RECOGNITION: 2 },
  hasHardwareAsync: async () => true,
  isEnrolledAsync: async () => true,
  supportedAuthenticationTypesAsync: async () => [2],
  authenticateAsync: jest.fn(async () => ({ success: true })),
}));

jest.mock('expo-image-picker', () => ({
  requestMediaLibraryPermissionsAsync: async () => ({ granted: true }),
  launchImageLibraryAsync: jest.fn(),
}));

jest.mock('expo-updates', () => ({ useUpdates: () => ({}) }));

jest.mock('react-native-webview', () => ({ WebView: 'WebView' }));

jest.mock('@react-native-firebase/app', () => ({ getApp: () => null }));
jest.mock('@react-native-firebase/messaging', () => ({
  getMessaging: () => null,
  getInitialNotification: async () => null,
  onNotificationOpenedApp: jest.fn(() => () => {}),
  onMessage: () => () => {},
  onTokenRefresh: () => () => {},
  setBackgroundMessageHandler: () => {},
  deleteToken: async () => {},
}));

// A phone's own form takes files as the app hands them over.
const { default: PhoneForm } = jest.requireActual('react-native/Libraries/Network/FormData');
jest.requireActual('expo/src/winter/FormData').installFormDataPatch(PhoneForm);
globalThis.FormData = PhoneForm;

// Views can't tell here what they hold: no tap meets a row that has only just come. Dialogs cover everything.
const { default: view } = jest.requireActual('@react-native/jest-preset/jest/MockNativeMethods');
view.contains = () => false;
