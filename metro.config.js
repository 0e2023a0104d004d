const { getDefaultConfig } = require('expo/metro-config');

const { kit } = require('./scripts/directKit');
const { settingsMark, withSettings } = require('./scripts/settings');

const config = getDefaultConfig(__dirname);

// A web build has its settings written into its code, and the code of the last build would be taken from the cache.
config.cacheVersion = [config.cacheVersion, settingsMark(), kit].join(' ');

// Modules run when they are first used, not all at the start.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});
// Arabic letters need no escapes: a third less to load.
config.transformer.minifierConfig.output.ascii_only = false;
// The start needn't wait for the first drawing.
const { getModulesRunBeforeMainModule: first } = config.serializer;
config.serializer.getModulesRunBeforeMainModule = (entry) => [
  ...first(entry),
  require.resolve('./shell/root/startApp.ts'),
];
config.transformer.assetPlugins = [
  ...(config.transformer.assetPlugins ?? []),
  require.resolve('./scripts/webFonts'),
];

// A change of look or language draws every component again: see there.
const memory = require.resolve('./theme/compilerMemory.ts');
let isMemoryUsed = false;
config.resolver.resolveRequest = (context, name, platform) => {
  if (name !== 'react/compiler-runtime' || context.originModulePath === memory) {
    return context.resolveRequest(context, name, platform);
  }
  isMemoryUsed = true;
  return { type: 'sourceFile', filePath: memory };
};

const { customSerializer: serialize } = config.serializer;
config.serializer.customSerializer = withSettings((...given) => {
  if (!isMemoryUsed)
    throw new Error('React Compiler no longer asks for the memory that metro.config.js gives it');
  const { platform, dev } = given[2].transformOptions;
  // Loaded only here: it reaches into the bundler, whose next version must still build the app for phones.
  if (platform === 'web' && !dev) require('./scripts/splitScripts').joinStart(given[2]);
  return serialize(...given);
});

module.exports = config;
