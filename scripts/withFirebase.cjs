/**
 * Push messages need the company's own Firebase project. `GOOGLE_SERVICES_FILE` in the build
 * settings is the path of its `google-services.json`. Without it, the client is built without push
 * messages.
 */
module.exports = (config) => {
  const { GOOGLE_SERVICES_FILE: googleServicesFile } = JSON.parse(
    process.env.EXPO_PUBLIC_BUILD_SETTINGS || '{}',
  );
  if (!googleServicesFile) return config;
  return { ...config, android: { ...config.android, googleServicesFile } };
};
