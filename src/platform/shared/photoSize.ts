type Size = { width: number; height: number };

/** A photographed page is still readable at this size. */
const LARGEST: Size = { width: 2000, height: 2000 };

/** JPEG quality, from 0 to 1. */
export const PHOTO_QUALITY = 0.8;

/** Factor by which a photograph is scaled down; 1 when it fits already. */
export const fitScale = ({ width, height }: Size, limits = LARGEST): number =>
  Math.min(1, limits.width / width, limits.height / height);
