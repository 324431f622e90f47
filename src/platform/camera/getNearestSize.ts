const WANTED = 1280 * 1280;

/** Of sizes like "1920x1080", the one with about as many pixels as a receipt needs. */
export function getNearestSize(sizes: readonly string[]): string | undefined {
  const distanceOf = (size: string) => {
    const [width = 0, height = 0] = size.split('x').map(Number);
    return Math.abs(width * height - WANTED);
  };
  return sizes
    .filter((size) => /^\d+x\d+$/.test(size))
    .sort((one, other) => distanceOf(one) - distanceOf(other))[0];
}
