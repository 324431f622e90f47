import { getIsOci } from '../config/regions';

/** The launcher icons that are part of the app package. */
export const ICON_ENVIRONMENTS = { Default: 'Default', VUSK: 'Vusk', ZORANT: 'Zorant' } as const;

export type TenantBrand = {
  slugs: readonly string[];
  /** The brand only applies in the second region ("oci"). */
  isOciOnly?: boolean;
  appIcon: (typeof ICON_ENVIRONMENTS)[keyof typeof ICON_ENVIRONMENTS];
  /** The small icon in local notifications. */
  notificationIcon: string;
  splashLogo: 'default' | 'zorant';
};

const DEFAULT_BRAND: TenantBrand = {
  slugs: [],
  appIcon: ICON_ENVIRONMENTS.Default,
  notificationIcon: 'kelvo_logo_new',
  splashLogo: 'default',
};

const BRANDS: readonly TenantBrand[] = [
  {
    ...DEFAULT_BRAND,
    slugs: ['vuskbank', 'my'],
    isOciOnly: true,
    appIcon: ICON_ENVIRONMENTS.VUSK,
  },
  {
    slugs: ['zorant'],
    appIcon: ICON_ENVIRONMENTS.ZORANT,
    notificationIcon: 'ic_notification_zorant',
    splashLogo: 'zorant',
  },
];

export function getBrandForSlug(slug: string): TenantBrand {
  const brand = BRANDS.find(({ slugs }) => slugs.includes(slug.toLowerCase()));
  return !brand || (brand.isOciOnly && !getIsOci()) ? DEFAULT_BRAND : brand;
}
