import { buildSettings } from '@/platform/buildSettings';

/**
 * The settings of the build. Outside production they can change while the client runs, when a
 * developer chooses another environment. So read them each time instead of copying them.
 */
export const BuildConfig = { ...buildSettings };

export const IS_PROD_MODE = BuildConfig.ENV === 'production';

/**
 * File name of the service's placeholder picture. An avatar address that ends with it counts as "no
 * picture".
 */
export const DEFAULT_AVATAR_IMAGE = 'employee.png';
