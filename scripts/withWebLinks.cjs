/**
 * Lets links to the service's web front end, and to the companies' subdomains of it, open the
 * client. Each domain must in turn name the client in `/.well-known/assetlinks.json`.
 */
module.exports = (config) => {
  const settings = JSON.parse(process.env.EXPO_PUBLIC_BUILD_SETTINGS || '{}');
  const domains = [settings.WEB_DOMAIN, settings.REGIONAL_WEB_DOMAIN].filter(Boolean);
  if (!domains.length) return config;
  const webLinks = {
    action: 'VIEW',
    autoVerify: true,
    category: ['BROWSABLE', 'DEFAULT'],
    data: domains.flatMap((domain) =>
      [domain, `*.${domain}`].map((host) => ({ scheme: 'https', host })),
    ),
  };
  const { intentFilters = [] } = config.android;
  return { ...config, android: { ...config.android, intentFilters: [...intentFilters, webLinks] } };
};
