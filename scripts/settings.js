const { createHash } = require('node:crypto');
const { existsSync, readFileSync } = require('node:fs');

const brand = require('../core/brand.json');
const { version } = require('../package.json');

// A club's build takes its settings from `.env`. Expo reads that file for its own commands, and for the steps of a build
// that Xcode or Gradle begins.

const everywhere = {
  APP_ENV: [/^(production|staging)$/, '"production" or "staging"'],
  API_URL: [/^https:\/\/\S*[^/\s]$/, 'an address with https:// and without a "/" at its end'],
  PRIVACY_URL: [/^https:\/\/\S+$/, 'an address with https://'],
};
const onPhones = { ...everywhere, BUILD_NUMBER: [/^[1-9]\d*$/, 'a whole number'] };
/** What a release can't do without, and what it looks like. */
const needs = {
  web: everywhere,
  ios: { ...onPhones, APPLE_TEAM_ID: [/^[A-Z0-9]{10}$/, 'ten letters and digits'] },
  android: {
    ...onPhones,
    GOOGLE_MAPS_KEY: [/\S/, 'a key'],
    ANDROID_KEYSTORE: [/\S/, 'a file'],
    ANDROID_KEYSTORE_PASSWORD: [/\S/, 'its password'],
  },
};

/** Changes with the club, its version and its settings. The native projects are made from them, and keep this mark. */
exports.settingsMark = () => {
  const names = [...Object.keys({ ...needs.ios, ...needs.android }), 'UPDATES_URL'];
  return createHash('sha256')
    .update([brand.id, version, ...names.map((name) => process.env[name])].join('\n'))
    .digest('hex');
};
const markedFiles = { android: 'android/gradle.properties', ios: 'ios/Podfile.properties.json' };

function checkRelease(platform) {
  // Without APP_ENV a web build is a trial, and may look for a club on the same machine.
  if (platform === 'web' && process.env.APP_ENV !== 'production') return;
  const lacking = Object.entries(needs[platform]).filter(
    ([name, [form]]) => !form.test(process.env[name] ?? ''),
  );
  if (lacking.length > 0) {
    const lines = lacking.map(([name, [, words]]) => `\n  ${name}: ${words}`);
    throw new Error(`A release needs these settings in the file .env:${lines.join('')}`);
  }
  // An export is for the browser or for an update, and has no native project.
  if (process.argv[2] === 'export') return;
  const file = markedFiles[platform];
  if (existsSync(file) && !readFileSync(file, 'utf8').includes(exports.settingsMark())) {
    throw new Error(
      `${file} was made for another club, version or .env. Run "npx expo prebuild --clean", then build again.`,
    );
  }
}

/** Wraps the bundler's serializer, which every release passes, whoever begins it. */
exports.withSettings = (serialize) => (entry, before, graph, options) => {
  const { platform, dev } = graph.transformOptions;
  if (!dev) checkRelease(platform);
  return serialize(entry, before, graph, options);
};
