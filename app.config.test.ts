import { execFileSync } from 'node:child_process';
import { copyFileSync, mkdtempSync, readFileSync, rmSync, symlinkSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { parseEnv } from 'node:util';

import { IOSConfig } from 'expo/config-plugins';

import appConfig from './app.config';

const example = { ...parseEnv(readFileSync('.env.example', 'utf8')), BUILD_NUMBER: '7' };

const home = process.cwd();

/** Compiles a release, but for the code. This folder may have native projects with settings of their own. */
function release(platform: string, settings: object, folder = 'assets') {
  jest.replaceProperty(process, 'env', { ...process.env, ...example, ...settings });
  process.chdir(folder);
  const { withSettings } = require('./scripts/settings');
  return withSettings(() => 'compiled')([], [], { transformOptions: { platform, dev: false } });
}
afterEach(() => {
  process.chdir(home);
  jest.restoreAllMocks();
});

test.each([
  ['android', { API_URL: 'http://club.example' }, 'API_URL'],
  ['ios', { API_URL: 'https://club.example/' }, 'API_URL'],
  ['android', { GOOGLE_MAPS_KEY: '' }, 'GOOGLE_MAPS_KEY'],
  ['ios', { GOOGLE_MAPS_KEY: '' }, null],
  ['web', { PRIVACY_URL: undefined }, 'PRIVACY_URL'],
  ['web', { APP_ENV: undefined, API_URL: 'http://localhost:4010' }, null],
])('a release for %s with %j lacks %s', (platform, settings, lacking) => {
  if (lacking) expect(() => release(platform, settings)).toThrow(`\n  ${lacking}: `);
  else expect(release(platform, settings)).toBe('compiled');
});

describe('the native projects', () => {
  const folder = mkdtempSync(path.join(tmpdir(), 'prebuild-'));
  const read = (file: string) => readFileSync(path.join(folder, file), 'utf8');
  const app = `ios/${IOSConfig.XcodeUtils.sanitizedName(appConfig.name)}`;
  const prebuild = (...args: string[]) =>
    execFileSync(process.execPath, [require.resolve('expo/bin/cli'), 'prebuild', '--no-install', ...args], {
      cwd: folder,
      env: { ...process.env, ...example, CI: '1', EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' },
      stdio: 'pipe',
    });
  const firebaseOf = (owner: string) =>
    writeFileSync(
      path.join(folder, 'GoogleService-Info.plist'),
      `<plist version="1.0"><dict><key>BUNDLE_ID</key>\n<string>${owner}</string></dict></plist>`,
    );

  beforeAll(() => {
    for (const part of ['app.config.ts', 'assets', 'core', 'i18n', 'node_modules', 'scripts']) {
      symlinkSync(path.resolve(part), path.join(folder, part));
    }
    copyFileSync('package.json', path.join(folder, 'package.json'));
    // Android does without, which Firebase's own plugin would refuse.
    firebaseOf(`${appConfig.ios?.bundleIdentifier}`);
    prebuild();
  });
  afterAll(() => rmSync(folder, { recursive: true }));

  test('iPhones start the app and its messages', () => {
    // Firebase's packages refuse static ones.
    expect(read('ios/Podfile.properties.json')).toContain('"ios.useFrameworks": "dynamic"');
    // Both plugins write into the same lines.
    expect(read(`${app}/AppDelegate.swift`)).toMatch(/^FirebaseApp.configure\(\)$/m);
    expect(read(`${app}/Info.plist`)).toContain('<string>EXExpoAppSceneDelegate</string>');
  });

  test('an iPhone keeps no answers of the club', () => {
    expect(read(`${app}/AppDelegate.swift`)).toMatch(/URLCache.shared.diskCapacity = 0\s+return super/);
  });

  test('an iPhone asks in both languages, whatever it asks', () => {
    const questions = read(`${app}/Info.plist`).match(/NS\w+UsageDescription/g);
    const arabic = read(`${app}/Supporting/ar.lproj/InfoPlist.strings`).match(/NS\w+UsageDescription/g);
    expect(questions).toContain('NSPhotoLibraryAddUsageDescription');
    expect(arabic?.sort()).toEqual(questions?.sort());
  });

  test('releases bear the club’s own signature and number', () => {
    const gradle = read('android/app/build.gradle');
    expect(gradle).toMatch(/buildTypes {[^]*release {[^}]*signingConfig signingConfigs.release/);
    expect(gradle).toMatch(/signingConfigs {\s*release {\s*if \(findProperty\('club.keystore'\)/);
    expect(gradle).toContain('versionCode 7');
    expect(read('android/gradle.properties')).toContain(`club.keystore=${path.join(folder, 'upload.jks')}`);
    expect(read(`${app}.xcodeproj/project.pbxproj`)).toContain('DEVELOPMENT_TEAM = A1B2C3D4E5;');
    expect(read(`${app}/Info.plist`)).toMatch(/<key>CFBundleVersion<\/key>\s*<string>7</);
  });

  test.each(['android', 'ios'])('%s is released only as what it was made for', (platform) => {
    expect(release(platform, {}, folder)).toBe('compiled');
    expect(() => release(platform, { BUILD_NUMBER: '8' }, folder)).toThrow('npx expo prebuild');
    const others = { './core/brand.json': { id: 'newcomer' }, './package.json': { version: '1.0.1' } };
    for (const [file, content] of Object.entries(others)) {
      jest.resetModules();
      jest.doMock(file, () => content);
      expect(() => release(platform, {}, folder)).toThrow('npx expo prebuild');
      jest.dontMock(file);
    }
    jest.resetModules();
  });

  test('an iPhone’s messages come from nobody else’s Firebase', () => {
    firebaseOf('club.app.newcomer');
    expect(() => prebuild('--platform', 'ios')).toThrow('BUNDLE_ID');
  });

  test('Android finds what its notifications look like', () => {
    expect(read('android/app/src/main/AndroidManifest.xml')).toContain('@drawable/notification"');
    expect(read('android/app/src/main/res/drawable/notification.xml')).toContain('<vector');
    expect(read('android/app/src/main/res/values-b+ar/strings.xml')).toContain('"الإشعارات"');
  });
});

test('Android’s compiler can read the Firebase that comes with the packages', () => {
  const versions = readFileSync(require.resolve('react-native/gradle/libs.versions.toml'), 'utf8');
  const [, kotlin] = /^kotlin = "2\.(\d+)/m.exec(versions) ?? [];
  const { sdkVersions } = require('@react-native-firebase/app/package.json');
  // From 35 on it is made with Kotlin 2.4, which only 2.3 and later can read.
  if (Number(kotlin) < 3) expect(parseInt(sdkVersions.android.firebase, 10)).toBeLessThan(35);
});
