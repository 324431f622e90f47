/**
 * Lets links to the service's web front end open the client: to its domain and to the companies'
 * spaces below it. The domain must in turn name the client in `/.well-known/assetlinks.json`.
 */
module.exports = (config) => {
  const { WEB_DOMAIN } = JSON.parse(process.env.EXPO_PUBLIC_BUILD_SETTINGS || '{}');
  if (!WEB_DOMAIN) return config;
  const webLinks = {
    action: 'VIEW',
    autoVerify: true,
    category: ['BROWSABLE', 'DEFAULT'],
    data: [WEB_DOMAIN, `*.${WEB_DOMAIN}`].map((host) => ({ scheme: 'https', host })),
  };
  const { intentFilters = [] } = config.android;
  return { ...config, android: { ...config.android, intentFilters: [...intentFilters, webLinks] } };
};
