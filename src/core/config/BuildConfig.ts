import { buildSettings } from '@/platform/buildSettings';

/**
 * The build's settings. Outside production a developer environment may overwrite them while the
 * client runs: read them at the moment of use.
 */
export const BuildConfig = { ...buildSettings };

export const IS_PROD_MODE = BuildConfig.ENV === 'production';

/** The service's placeholder picture: an avatar address that ends with it counts as no picture. */
export const DEFAULT_AVATAR_IMAGE = 'employee.png';
