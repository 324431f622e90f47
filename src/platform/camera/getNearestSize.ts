const WANTED = 1280 * 1280;

/** Picks the size ("1920x1080") whose number of pixels is nearest to what a receipt needs. */
export function getNearestSize(sizes: readonly string[]): string | undefined {
  const distanceOf = (size: string) => {
    const [width = 0, height = 0] = size.split('x').map(Number);
    return Math.abs(width * height - WANTED);
  };
  return sizes
    .filter((size) => /^\d+x\d+$/.test(size))
    .sort((one, other) => distanceOf(one) - distanceOf(other))[0];
}
