type Size = { width: number; height: number };

/** A page fills it with letters that can still be read. */
const LARGEST: Size = { width: 2000, height: 2000 };

/** 0 to 1: how much of a photograph survives its compression. */
export const PHOTO_QUALITY = 0.8;

/** What a photograph is multiplied with to fit; 1 when it fits already. */
export const fitScale = ({ width, height }: Size, limits = LARGEST): number =>
  Math.min(1, limits.width / width, limits.height / height);
