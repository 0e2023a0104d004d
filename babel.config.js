const worklets = require('react-native-worklets/plugin');

module.exports = (api) => {
  // A browser runs worklets as they are written; only phones need their source a second time.
  const omitNativeOnlyData = api.caller((caller) => caller?.platform === 'web');
  const isBuild = api.caller((caller) => caller?.isDev === false);
  return {
    presets: [
      () => ({ plugins: [[worklets, { omitNativeOnlyData }]] }),
      ['babel-preset-expo', { reanimated: false }],
    ],
    plugins: isBuild ? ['./scripts/directKit'] : [],
  };
};
