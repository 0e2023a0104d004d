const { getDefaultConfig } = require('expo/metro-config');

const { withFirstScreens } = require('./scripts/firstLoad');

const config = getDefaultConfig(__dirname);

// A web build has its settings written into its code, and the code of the last build would be taken from the cache.
config.cacheVersion = [config.cacheVersion, process.env.API_URL, process.env.APP_ENV].join(' ');

// Modules run when they are first used, not all at the start.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});
config.serializer.customSerializer = withFirstScreens(config.serializer.customSerializer);

module.exports = config;
