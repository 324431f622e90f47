/** Settings fixed when the client is built; a browser build reads them from the page that serves it. */
export type BuildSettings = {
  ENV: 'production' | 'beta' | 'development' | 'devhr';
  BASE_URL: string;
  /** API address of the second region, with its path. */
  OCI_BASE_URL: string;
  SPEND_URL: string;
  SPEND_GCP_URL: string;
  PREFIX: string;
  MIXPANEL_KEY: string;
  MIXPANEL_API_URL: string;
  ROLLBAR_ACCESS_TOKEN: string;
  AZURE_AUTH_CLIENT_ID: string;
  GOOGLE_SIGNIN_CLIENT: string;
  GOOGLE_SITE_KEY: string;
  SSO_BASE_URL: string;
  ZQT_SSO_BASE_URL: string;
  KELVOAI_BASE_URL: string;
  ZQT_KELVOAI_BASE_URL: string;
  /** Every company's web address is a subdomain of this domain. */
  WEB_DOMAIN: string;
  /**
   * The same domain for companies whose region has a web front end of its own; empty when none has.
   */
  REGIONAL_WEB_DOMAIN: string;
  PLAY_STORE_URL: string;
  APP_GALLERY_URL: string;
  /** An example of the medical report that comes with a sick leave. */
  SEHA_EXAMPLE_URL: string;
  /** Host of films and other large files that are no part of the client. */
  STATIC_FILES_URL: string;
  /** Public board on which people propose features and vote for them. */
  FEATURE_REQUESTS_URL: string;
  SUPPORT_CHAT_KEY: string;
  /**
   * Address of the external secrets service. Its error responses are handled by the caller alone.
   */
  SECRETS_URL: string;
};
