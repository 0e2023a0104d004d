import type { ExpoConfig } from 'expo/config';
import { existsSync } from 'node:fs';

import clubs from './assets/brands/clubs.json';
import brand from './core/brand.json';

const club = (clubs as Record<string, { name: string; color: string }>)[brand.id];
if (!club) throw new Error(`core/brand.json names "${brand.id}", which isn’t in assets/brands/clubs.json.`);
const appId = `club.app.${brand.id}`;
const canvas = { light: '#F6F5F1', dark: '#05090F' };
const art = `./assets/brands/${brand.id}`;

// A club's build brings its own messaging files. A system without one works, only without push.
const androidPush = './google-services.json';
const iosPush = './GoogleService-Info.plist';

// From the file .env. What a release can't do without is checked when its code is compiled: see scripts/settings.js.
const { env } = process;
const buildNumber = env.BUILD_NUMBER || '1';

const voiceNotes = 'Record voice notes for your team.';
const camera = 'Take pictures for profiles, teams and reports, and scan QR codes.';

const config: ExpoConfig = {
  name: club.name,
  slug: 'club-app',
  scheme: `club-${brand.id}`,
  orientation: 'portrait',
  userInterfaceStyle: 'automatic',
  locales: { ar: './i18n/ar/permissions.json' },
  icon: `${art}/icon.png`,
  primaryColor: club.color,
  ios: {
    bundleIdentifier: appId,
    buildNumber,
    appleTeamId: env.APPLE_TEAM_ID,
    supportsTablet: true,
    // The app encrypts nothing but its connections, which is what Apple asks at each upload.
    config: { usesNonExemptEncryption: false },
    // "Save Image" in the share sheet ends an app that has no words for it.
    infoPlist: { NSPhotoLibraryAddUsageDescription: 'Save pictures from your club.' },
    // An iPhone takes push messages only for an app that says which service sends them. Xcode changes it to Apple's other
    // one, "production", when an archive is distributed.
    ...(existsSync(iosPush) && {
      googleServicesFile: iosPush,
      entitlements: { 'aps-environment': 'development' },
    }),
  },
  android: {
    package: appId,
    versionCode: Number(buildNumber),
    permissions: ['android.permission.POST_NOTIFICATIONS'],
    // Only a developer's tools draw over other apps.
    blockedPermissions: ['android.permission.SYSTEM_ALERT_WINDOW'],
    adaptiveIcon: { foregroundImage: `${art}/icon-adaptive.png`, backgroundColor: '#FFFFFF' },
    // A build without a key must still start: the map then stays empty instead of ending the app.
    config: { googleMaps: { apiKey: env.GOOGLE_MAPS_KEY || 'none' } },
    ...(existsSync(androidPush) && { googleServicesFile: androidPush }),
  },
  web: { bundler: 'metro', output: 'single', favicon: `${art}/favicon.png` },
  plugins: [
    [
      'expo-router',
      {
        root: env.APP_ROOT ?? 'app',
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
    ['expo-build-properties', { ios: { useFrameworks: 'dynamic', enableSceneSupport: true } }],
    './scripts/withClub',
  ],
  experiments: { reactCompiler: true },
  // An update fits the apps of its own version: what changes the native projects needs a new one.
  ...(env.UPDATES_URL && { updates: { url: env.UPDATES_URL }, runtimeVersion: { policy: 'appVersion' } }),
  extra: { apiUrl: env.API_URL, appEnv: env.APP_ENV, privacyUrl: env.PRIVACY_URL },
};

export default config;
