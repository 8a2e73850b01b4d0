const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// Each picture is drawn for phones in three sizes, and once more as a drawing for browsers.
config.resolver.resolveRequest = (context, name, platform) =>
  context.resolveRequest(
    context,
    platform === 'web' ? name.replace(/(\/assets\/imgs\/.*)\.png$/, '$1.svg') : name,
    platform,
  );

module.exports = config;
