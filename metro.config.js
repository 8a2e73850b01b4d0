const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// Each picture is drawn for phones in three sizes, and once more as a drawing for browsers.
config.resolver.resolveRequest = (context, name, platform) => {
  if (platform !== 'web') return context.resolveRequest(context, name, platform);
  if (isUnusedPart(context.originModulePath, name)) return { type: 'empty' };
  const found = context.resolveRequest(
    context,
    name.replace(/(\/assets\/imgs\/.*)\.png$/, '$1.svg'),
    platform,
  );
  return isWindowSize(found)
    ? { ...found, filePath: `${__dirname}/src/platform/windowSize.web.ts` }
    : found;
};

// In a wide window the app is as large as a phone, and has to measure itself.
const isWindowSize = ({ filePath }) =>
  filePath?.endsWith('/react-native-web/dist/exports/Dimensions/index.js');

// The navigators ask for a part that React Native no longer has, and would load all its others for it.
const isUnusedPart = (origin, name) =>
  /[\\/]@react-navigation[\\/]/.test(origin) && name.endsWith('/InteractionManager');

module.exports = config;
