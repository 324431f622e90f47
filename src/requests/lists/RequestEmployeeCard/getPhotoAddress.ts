import { DEFAULT_AVATAR_IMAGE } from '@/core/config/BuildConfig';

/** The service has a picture for people without one; their initials say more. */
export const getPhotoAddress = (address: string | null | undefined): string | undefined =>
  address && !address.endsWith(DEFAULT_AVATAR_IMAGE) ? address : undefined;
