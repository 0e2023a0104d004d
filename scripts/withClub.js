const { copyFileSync, mkdirSync, readFileSync } = require('node:fs');
const path = require('node:path');

const {
  AndroidConfig,
  IOSConfig,
  withAndroidManifest,
  withAppDelegate,
  withAppBuildGradle,
  withDangerousMod,
  withInfoPlist,
  withPlugins,
  withStringsXml,
} = require('expo/config-plugins');

const { settingsMark } = require('./settings');

// What prebuild writes into the native projects beyond what app.config.ts can say. It makes them anew each time, so
// nothing in them may be changed by hand.

const mark = { propName: 'club.settings', propValueGetter: settingsMark };
const property = (text) => text?.replaceAll('\\', '\\\\');

const withIosSettings = IOSConfig.BuildProperties.createBuildPodfilePropsConfigPlugin([mark]);
const withAndroidSettings = AndroidConfig.BuildProperties.createBuildGradlePropsConfigPlugin([
  mark,
  // Releases of an app with updates die of the memory that Gradle gets from Expo.
  {
    propName: 'org.gradle.jvmargs',
    propValueGetter: () => '-Xmx4096m -XX:MaxMetaspaceSize=1536m',
  },
  {
    propName: 'club.keystore',
    propValueGetter: () =>
      property(process.env.ANDROID_KEYSTORE && path.resolve(process.env.ANDROID_KEYSTORE)),
  },
  {
    propName: 'club.keystorePassword',
    propValueGetter: () => property(process.env.ANDROID_KEYSTORE_PASSWORD),
  },
]);

const signing = `signingConfigs {
        release {
            if (findProperty('club.keystore')) {
                storeFile file(findProperty('club.keystore'))
                storePassword findProperty('club.keystorePassword')
                keyAlias 'upload'
                keyPassword findProperty('club.keystorePassword')
            }
        }
`;
// Gradle would take the code of the last release, unchecked, if only these have changed.
const watching = `
tasks.configureEach { task ->
    if (task.name ==~ /createBundle\\w+JsAndAssets/) {
        task.inputs.files("$projectRoot/.env", "$projectRoot/core/brand.json", "$projectRoot/package.json")
    }
}
`;

/** Stores refuse the signature that trials bear. */
const withSignature = (config) =>
  withAppBuildGradle(config, (project) => {
    const gradle = project.modResults;
    if (gradle.contents.includes(watching)) return project;
    gradle.contents = gradle.contents
      .replace('signingConfigs {\n', signing)
      .replace(/(buildTypes {[^]*release {[^}]*signingConfigs\.)debug/, '$1release')
      .concat(watching);
    return project;
  });

const start = '    return super.application(application, didFinishLaunchingWithOptions: launchOptions)\n';
const keepNothing = '    URLCache.shared.memoryCapacity = 0\n    URLCache.shared.diskCapacity = 0\n\n';

/** An iPhone would keep the club's answers by their address alone, on its disk and for whoever signs in next. */
const withoutKeptAnswers = (config) =>
  withAppDelegate(config, (project) => {
    const delegate = project.modResults;
    if (!delegate.contents.includes(keepNothing)) {
      delegate.contents = delegate.contents.replace(start, keepNothing + start);
    }
    return project;
  });

/** Android's build refuses a file from Firebase that was made for another app; an iPhone's would take it. */
const withOwnFirebase = (config) =>
  withInfoPlist(config, (project) => {
    const { bundleIdentifier, googleServicesFile } = project.ios;
    const file = readFileSync(path.resolve(project.modRequest.projectRoot, googleServicesFile), 'utf8');
    const [, owner] = /<key>BUNDLE_ID<\/key>\s*<string>(.*?)</.exec(file) ?? [];
    if (owner === bundleIdentifier) return project;
    throw new Error(`${googleServicesFile} is another app’s: its BUNDLE_ID has to be ${bundleIdentifier}.`);
  });

/**
 * Starts Firebase on iPhones. Android's part comes from Expo: that of Firebase's own plugin refuses an app that gets push
 * messages on iPhones only.
 */
const withFirebase = (config) => {
  if (!config.ios.googleServicesFile) return config;
  const android = { ...config.mods?.android };
  const started = withPlugins(config, ['@react-native-firebase/app', withOwnFirebase]);
  return { ...started, mods: { ...started.mods, android } };
};

/** Android shows only the outline of a notification's icon, and would draw a grey square for the app's own. */
const withNotificationIcon = (config) =>
  withPlugins(config, [
    [
      withDangerousMod,
      [
        'android',
        (project) => {
          const { projectRoot, platformProjectRoot } = project.modRequest;
          const folder = path.join(platformProjectRoot, 'app/src/main/res/drawable');
          mkdirSync(folder, { recursive: true });
          copyFileSync(
            path.join(projectRoot, 'assets/notification.xml'),
            path.join(folder, 'notification.xml'),
          );
          return project;
        },
      ],
    ],
    [
      withAndroidManifest,
      (project) => {
        const { Manifest } = AndroidConfig;
        const application = Manifest.getMainApplicationOrThrow(
          Manifest.ensureToolsAvailable(project.modResults),
        );
        const put = (part, resource) => {
          const name = `com.google.firebase.messaging.default_notification_${part}`;
          Manifest.addMetaDataItemToMainApplication(application, name, resource, 'resource');
          return application['meta-data'][Manifest.findMetaDataItem(application, name)].$;
        };
        put('icon', '@drawable/notification');
        // The library brings a colour of its own.
        put('color', '@color/colorPrimary')['tools:replace'] = 'android:resource';
        return project;
      },
    ],
  ]);

/** The name under which Android's settings list the app's notifications. Other languages: `i18n/ar/permissions.json`. */
const withNotificationName = (config) =>
  withStringsXml(config, (project) => {
    const name = 'fcm_fallback_notification_channel_label';
    const item = AndroidConfig.Resources.buildResourceItem({ name, value: 'Notifications' });
    project.modResults = AndroidConfig.Strings.setStringItem([item], project.modResults);
    return project;
  });

module.exports = (config) =>
  withPlugins(config, [
    withIosSettings,
    withAndroidSettings,
    withSignature,
    withFirebase,
    withoutKeptAnswers,
    withNotificationIcon,
    withNotificationName,
  ]);
