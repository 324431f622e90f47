// Compiles with the Expo preset and adds a local plugin for web builds.
module.exports = (api) => {
  const isWeb = api.caller((caller) => caller?.platform === 'web');
  return {
    presets: ['babel-preset-expo'],
    plugins: isWeb ? ['./scripts/renameExported.cjs'] : [],
  };
};
