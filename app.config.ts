import type { ExpoConfig } from 'expo/config';
import { existsSync } from 'node:fs';

import brand from './core/brand.json';

const names: Record<string, string> = {
  brvm: 'BRVM',
  sablewood: 'Sablewood',
  ostrevel: 'Ostrevel',
  mirrendale: 'Mirrendale',
};
const canvas = { light: '#F6F5F1', dark: '#05090F' };
const art = `./assets/brands/${brand.id}`;

// A club's build brings its own messaging files, one for each system; without them the app works, only without push.
const androidPush = './google-services.json';
const iosPush = './GoogleService-Info.plist';
const hasPush = existsSync(androidPush) && existsSync(iosPush);

const apiUrl = process.env.API_URL;
const appEnv = process.env.APP_ENV;
const isProduction = appEnv === 'production';
// Without it the app would look for the sample club on the phone itself.
if (isProduction && !apiUrl) {
  throw new Error('A production build needs the address of the club’s server: API_URL=https://…');
}

const voiceNotes = 'Record voice notes for your team.';
const camera = 'Take pictures for profiles, teams and reports, and scan QR codes.';

const config: ExpoConfig = {
  name: names[brand.id] ?? 'BRVM',
  slug: 'club-app',
  scheme: 'clubapp',
  version: '1.0.0',
  orientation: 'portrait',
  userInterfaceStyle: 'automatic',
  locales: { ar: './i18n/ar/permissions.json' },
  icon: `${art}/icon.png`,
  ios: {
    bundleIdentifier: `club.app.${brand.id}`,
    supportsTablet: true,
    // An iPhone takes push messages only for an app that says which of the two services sends them.
    ...(hasPush && {
      googleServicesFile: iosPush,
      entitlements: { 'aps-environment': isProduction ? 'production' : 'development' },
    }),
  },
  android: {
    package: `club.app.${brand.id}`,
    permissions: ['android.permission.POST_NOTIFICATIONS'],
    adaptiveIcon: { foregroundImage: `${art}/icon-adaptive.png`, backgroundColor: '#FFFFFF' },
    // A build without a key must still start: the map then stays empty instead of ending the app.
    config: { googleMaps: { apiKey: process.env.GOOGLE_MAPS_KEY ?? 'none' } },
    ...(hasPush && { googleServicesFile: androidPush }),
  },
  web: { bundler: 'metro', output: 'single', favicon: `${art}/favicon.png`, name: names[brand.id] },
  plugins: [
    [
      'expo-router',
      {
        root: process.env.APP_ROOT ?? 'app',
        asyncRoutes: { web: 'production', default: false },
        // The screens are nobody's business.
        sitemap: false,
      },
    ],
    [
      'expo-splash-screen',
      {
        image: `${art}/splash.png`,
        imageWidth: 160,
        backgroundColor: canvas.light,
        dark: { image: `${art}/splash.png`, backgroundColor: canvas.dark },
      },
    ],
    ['expo-localization', { supportedLocales: ['en', 'ar'] }],
    'expo-secure-store',
    ['expo-local-authentication', { faceIDPermission: 'Unlock the app with your face.' }],
    [
      'expo-image-picker',
      {
        photosPermission: 'Choose pictures for profiles, teams and reports.',
        cameraPermission: camera,
        // Without it this plugin would take the microphone away from the voice notes too.
        microphonePermission: voiceNotes,
      },
    ],
    ['expo-camera', { cameraPermission: camera, microphonePermission: voiceNotes }],
    ['expo-audio', { microphonePermission: voiceNotes, enableBackgroundPlayback: false }],
    'expo-font',
    'expo-image',
    'expo-asset',
    'expo-sharing',
    ...(hasPush ? ['@react-native-firebase/app', '@react-native-firebase/messaging'] : []),
    ['expo-build-properties', { ios: { useFrameworks: 'static' } }],
  ],
  experiments: { reactCompiler: true },
  extra: { apiUrl, appEnv, privacyUrl: process.env.PRIVACY_URL },
};

export default config;
