/*
 * Supplies the build settings and remote settings of a world: defaults overlaid with what a test
 * has changed. `applySettings` writes the changes into the world, sorted by kind, and the getters
 * merge them anew on each call, so a change shows at the next read. The defaults are never
 * modified themselves.
 */
import type { BuildSettings } from '../../src/platform/buildSettings/contract.ts';
import { Misuse } from './Refusal.ts';
import { serviceUrl } from './regions.ts';
import type { RemoteValue, World } from './World.ts';

/** The values of the remote settings when no test has changed them. */
const REMOTE_DEFAULTS = {
  ios_store_version: '1.0.0',
  ios_min_version: '1.0.0',
  android_store_version: '1.0.0',
  android_min_version: '1.0.0',
  huawei_store_version: '1.0.0',
  huawei_min_version: '1.0.0',
  is_phone_login_enabled: false,
  MAINTENANCE_MODE: false,
  ENVS: '{}',
} satisfies Record<string, RemoteValue>;

/** null: the service has no such value, and the client's own default applies. */
export type RemoteSettings = { [Name in keyof typeof REMOTE_DEFAULTS]: RemoteValue | null };

/** Build settings and remote settings by their own names. */
export type Settings = Partial<BuildSettings> & Partial<RemoteSettings>;

/**
 * The world's own values are spread last and so win over the defaults. The service addresses
 * depend on `origin`, which is why they are built on each call and not kept as constants.
 */
export const getBuildSettings = (
  world: Pick<World, 'buildSettings'>,
  origin: string,
): BuildSettings => ({
  ENV: 'production',
  BASE_URL: serviceUrl(origin, 'aws', 'api'),
  OCI_BASE_URL: serviceUrl(origin, 'oci', 'api'),
  SPEND_URL: serviceUrl(origin, 'aws', 'spend'),
  SPEND_GCP_URL: serviceUrl(origin, 'oci', 'spend'),
  PREFIX: '',
  MIXPANEL_KEY: 'sandbox',
  MIXPANEL_API_URL: origin,
  ROLLBAR_ACCESS_TOKEN: 'sandbox',
  AZURE_AUTH_CLIENT_ID: 'sandbox',
  GOOGLE_SIGNIN_CLIENT: 'sandbox',
  GOOGLE_SITE_KEY: 'sandbox',
  SSO_BASE_URL: serviceUrl(origin, 'aws', 'signOn'),
  ZQT_SSO_BASE_URL: serviceUrl(origin, 'oci', 'signOn'),
  KELVOAI_BASE_URL: serviceUrl(origin, 'aws', 'assistant'),
  ZQT_KELVOAI_BASE_URL: serviceUrl(origin, 'oci', 'assistant'),
  WEB_DOMAIN: 'kelvo.example',
  REGIONAL_WEB_DOMAIN: '',
  PLAY_STORE_URL: 'https://play-store.example/raziziru',
  APP_GALLERY_URL: 'https://app-gallery.example/raziziru',
  SEHA_EXAMPLE_URL: `${origin}/seha-example`,
  STATIC_FILES_URL: origin,
  FEATURE_REQUESTS_URL: 'https://kelvo.example/feature-requests',
  SUPPORT_CHAT_KEY: 'sandbox',
  SECRETS_URL: 'https://secrets.example/secrets/2023-06-13/organizations',
  ...world.buildSettings,
});

/**
 * A null set by a test replaces the default and stays null in the result, whereas `getVersions`
 * falls back to the default for it.
 */
export const getRemoteSettings = (world: World): RemoteSettings => ({
  ...REMOTE_DEFAULTS,
  ...world.remoteSettings,
});

/** The versions that the service itself returns, even where a remote setting is `null`. */
export const getVersions = (world: World) =>
  Object.fromEntries(
    Object.entries(REMOTE_DEFAULTS)
      .filter(([name]) => name.endsWith('_version'))
      .map(([name, version]) => [name, world.remoteSettings[name] ?? version]),
  );

export function applySettings(world: World, settings: Record<string, unknown>) {
  // Only the names matter here, so the origin may be empty.
  const buildNames = Object.keys(getBuildSettings(world, ''));
  for (const [name, value] of Object.entries(settings)) {
    // Remote names are tried first. `hasOwn` keeps inherited names such as `toString` from passing
    // as settings.
    if (Object.hasOwn(REMOTE_DEFAULTS, name)) {
      world.remoteSettings[name] = value as RemoteValue | null;
    } else if (buildNames.includes(name)) {
      Object.assign(world.buildSettings, { [name]: value });
    } else {
      // Settings listed before the unknown name have been applied by the time this throws.
      const known = [...buildNames, ...Object.keys(REMOTE_DEFAULTS)].join(', ');
      throw new Misuse(`No setting "${name}"; there are ${known}`);
    }
  }
}
