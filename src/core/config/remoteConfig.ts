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
  /** Fetched values younger than this are taken again without asking. */
  maxAge?: number;
};

/** Whether the service has set anything at all; one key decides for every platform. */
export const getHasRemoteValues = () =>
  remoteSettings.getValue('ios_store_version').source !== 'default';

/** Fetches what the service sets for all clients. */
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

/** For the listener of updates that arrive while the client runs. */
export const getRemoteConfigInstance = () => remoteSettings;
