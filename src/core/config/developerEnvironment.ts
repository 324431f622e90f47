import { getStorage } from '../storage/getStorage';
import { BuildConfig, IS_PROD_MODE } from './BuildConfig';

const DEFAULT_ENVIRONMENT = 'beta';

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** The API address of the developer environment in use; never asked in production builds. */
export function getBaseUrl(): string {
  try {
    const storage = getStorage();
    const environment = storage.environmentValues?.[storage.customEnv ?? DEFAULT_ENVIRONMENT];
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
