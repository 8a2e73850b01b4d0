module.exports = (api) => {
  const isWeb = api.caller((caller) => caller?.platform === 'web');
  if (!isWeb) {
    // The phones' engine. Jest would write all code anew for an older one.
    return { presets: [['babel-preset-expo', { unstable_transformProfile: 'hermes-stable' }]] };
  }
  return {
    presets: [['babel-preset-expo', { worklets: false }]],
    plugins: [['react-native-worklets/plugin', { omitNativeOnlyData: true }]],
  };
};
