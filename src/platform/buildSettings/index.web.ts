import type { BuildSettings } from './contract';
import { DEFAULT_SETTINGS } from './defaults';

declare global {
  interface Window {
    /** Set by /build-settings.js of the serving address, before the bundle loads. */
    __BUILD_SETTINGS__?: Partial<BuildSettings>;
  }
}

export const buildSettings: BuildSettings = {
  ...DEFAULT_SETTINGS,
  ...globalThis.window?.__BUILD_SETTINGS__,
};
