import { isRecord } from '@/utils/isRecord';
import { getStorage } from '../storage/getStorage';
import type { EnvironmentValues } from '../storage/Storage';
import { BuildConfig, IS_PROD_MODE } from './BuildConfig';
import { getConfigValue } from './remoteConfig';

const DEFAULT_ENVIRONMENT = 'beta';

function parseOrKeep(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return text;
  }
}

/**
 * The environments that the remote settings offer to developers. A value may itself be JSON text.
 */
export function getEnvsFromRemoteConfig(): EnvironmentValues | undefined {
  const text = getConfigValue('ENVS');
  if (text === '' || text === '{}') return undefined;
  const table = parseOrKeep(text);
  if (!isRecord(table)) return undefined;
  const entries = Object.entries(table).map(([name, value]) => [
    name,
    typeof value === 'string' ? parseOrKeep(value) : value,
  ]);
  return Object.fromEntries(entries) as EnvironmentValues;
}

/** The environments of the remote settings, or those stored at an earlier start. */
export function getEnvironmentValues(): EnvironmentValues | undefined {
  const storage = getStorage();
  const received = getEnvsFromRemoteConfig();
  if (received) storage.environmentValues = received;
  return received ?? storage.environmentValues;
}

/** The API address of the chosen developer environment. Not used in production builds. */
export function getBaseUrl(): string {
  try {
    const environment = getEnvironmentValues()?.[getStorage().customEnv ?? DEFAULT_ENVIRONMENT];
    return environment?.BASE_URL || BuildConfig.BASE_URL;
  } catch {
    return BuildConfig.BASE_URL;
  }
}

export function applyDeveloperEnvironment(): void {
  if (IS_PROD_MODE) return;
  const { customEnv, environmentValues } = getStorage();
  if (!customEnv || customEnv === BuildConfig.ENV) return;
  const settings = environmentValues?.[customEnv];
  if (isRecord(settings)) Object.assign(BuildConfig, settings);
}
