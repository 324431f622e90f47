import { remoteSettings } from '@/platform/remoteSettings';

const DEFAULTS = {
  ios_store_version: '1.0.0',
  ios_min_version: '1.0.0',
  android_store_version: '1.0.0',
  android_min_version: '1.0.0',
  huawei_store_version: '1.0.0',
  huawei_min_version: '1.0.0',
  is_phone_login_enabled: false,
  ENVS: '{}',
  MAINTENANCE_MODE: false,
};

export type RemoteConfigValues = typeof DEFAULTS;
type RemoteConfigKey = keyof RemoteConfigValues;
type BooleanKey = {
  [Key in RemoteConfigKey]: RemoteConfigValues[Key] extends boolean ? Key : never;
}[RemoteConfigKey];

const AN_HOUR = 3_600_000;
const TRUE_TEXT = /^(1|true|t|yes|y|on)$/i;

type FetchOptions = {
  /** Values fetched less than this long ago (in ms) are used without a new request. */
  maxAge?: number;
};

/** Whether any remote settings have been received. One key is checked for all platforms. */
export const getHasRemoteValues = () =>
  remoteSettings.getValue('ios_store_version').source !== 'default';

/** Fetches the remote settings, which are the same for all clients. */
export async function initRemoteConfig({ maxAge = AN_HOUR }: FetchOptions = {}) {
  try {
    await remoteSettings.setDefaults(DEFAULTS);
    await remoteSettings.setFetchSettings({
      minimumFetchIntervalMillis: maxAge,
      fetchTimeMillis: 30_000,
    });
    await remoteSettings.fetchAndActivate();
    return { success: true, valuesAvailable: getHasRemoteValues() };
  } catch {
    return { success: false, valuesAvailable: false, valueChanged: false };
  }
}

export function getConfigValue(key: RemoteConfigKey): string {
  return remoteSettings.getValue(key).text || String(DEFAULTS[key]);
}

export function getBooleanConfig(key: BooleanKey): boolean {
  const { text, source } = remoteSettings.getValue(key);
  return source === 'remote' ? TRUE_TEXT.test(text) : DEFAULTS[key];
}

/** For code that listens to updates while the client runs. */
export const getRemoteConfigInstance = () => remoteSettings;
