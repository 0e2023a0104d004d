const { readdirSync } = require('node:fs');
const path = require('node:path');

const { getDefaultConfig } = require('expo/metro-config');

const { kit } = require('./scripts/directKit');
const { settingsMark, withSettings } = require('./scripts/settings');
const { withStart } = require('./scripts/splitScripts');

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
config.serializer.customSerializer = withSettings(withStart(config.serializer.customSerializer));

// A change of look or language draws every component again: see there.
const memory = require.resolve('./theme/compilerMemory.ts');
// In a browser each of some ten thousand views carried what hardly any of them uses.
const leanViews = path.join(__dirname, 'platform', 'leanViews');
const lean = new Set(readdirSync(leanViews));
const insteadOf = (name, { originModulePath }) => {
  if (name === 'react/compiler-runtime' && originModulePath !== memory) return memory;
  const file = `${path.basename(name)}.ts`;
  const isLibrary = originModulePath.includes(path.join('node_modules', 'react-native-web'));
  return isLibrary && lean.has(file) ? path.join(leanViews, file) : undefined;
};
config.resolver.resolveRequest = (context, name, platform) => {
  const filePath = insteadOf(name, context);
  return filePath ? { type: 'sourceFile', filePath } : context.resolveRequest(context, name, platform);
};

module.exports = config;
