import { DEFAULT_AVATAR_IMAGE } from '@/core/config/BuildConfig';

/**
 * For people without a photo the service sends a default picture. It is left out, so that their
 * initials are shown instead.
 */
export const getPhotoAddress = (address: string | null | undefined): string | undefined =>
  address && !address.endsWith(DEFAULT_AVATAR_IMAGE) ? address : undefined;
