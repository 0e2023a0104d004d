const worklets = require('react-native-worklets/plugin');

module.exports = (api) => {
  // A browser runs worklets as they are written; only phones need their source a second time.
  const omitNativeOnlyData = api.caller((caller) => caller?.platform === 'web');
  const isBuild = api.caller((caller) => caller?.isDev === false);
  // In a browser each module of a library runs when it is first used. The bundler's own setting for it leaves out default
  // imports, and with them whole libraries would run at the start.
  const isLibrary = api.caller((caller) => caller?.isNodeModule);
  const whenUsed = { disableImportExportTransform: false, lazyImports: () => true };
  return {
    presets: [
      () => ({ plugins: [[worklets, { omitNativeOnlyData }]] }),
      ['babel-preset-expo', { reanimated: false, web: isLibrary ? whenUsed : {} }],
    ],
    plugins: isBuild ? ['./scripts/directKit'] : [],
  };
};
