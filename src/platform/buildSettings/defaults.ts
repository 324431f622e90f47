/*
 * Supplies fallback settings. Both `buildSettings` variants spread them first, so a value from the
 * build or the page replaces the one here; without any, `ENV` is `production`.
 */
import type { BuildSettings } from './contract';

export const DEFAULT_SETTINGS: BuildSettings = {
  ENV: 'production',
  BASE_URL: '',
  OCI_BASE_URL: '',
  SPEND_URL: '',
  SPEND_GCP_URL: '',
  PREFIX: '',
  MIXPANEL_KEY: '',
  MIXPANEL_API_URL: '',
  ROLLBAR_ACCESS_TOKEN: '',
  AZURE_AUTH_CLIENT_ID: '',
  GOOGLE_SIGNIN_CLIENT: '',
  GOOGLE_SITE_KEY: '',
  SSO_BASE_URL: '',
  ZQT_SSO_BASE_URL: '',
  KELVOAI_BASE_URL: '',
  ZQT_KELVOAI_BASE_URL: '',
  WEB_DOMAIN: '',
  PLAY_STORE_URL: '',
  APP_GALLERY_URL: '',
  SECRETS_URL: '',
};
