import type { BuildSettings } from './contract';
import { DEFAULT_SETTINGS } from './defaults';

export const buildSettings: BuildSettings = {
  ...DEFAULT_SETTINGS,
  // One JSON text, put into the bundle when it is built.
  ...JSON.parse(process.env.EXPO_PUBLIC_BUILD_SETTINGS || '{}'),
};
