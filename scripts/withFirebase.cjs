/**
 * Push messages need the company's own Firebase project: the build's settings say where the
 * `google-services.json` of it lies. Without one the client is built all the same, and gets none.
 */
module.exports = (config) => {
  const { GOOGLE_SERVICES_FILE: googleServicesFile } = JSON.parse(
    process.env.EXPO_PUBLIC_BUILD_SETTINGS || '{}',
  );
  if (!googleServicesFile) return config;
  return { ...config, android: { ...config.android, googleServicesFile } };
};
