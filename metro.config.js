const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// A web build has its settings written into its code, and the code of the last build would be taken from the cache.
config.cacheVersion = [config.cacheVersion, process.env.API_URL, process.env.APP_ENV].join(' ');

module.exports = config;
