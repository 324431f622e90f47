/** The least space between the footer and what is below it. */
const SMALLEST = 16;

/** The bottom inset shrinks while the keyboard opens and covers it. `height` may be negative. */
export function getFooterPadding(height: number, progress: number, bottomInset: number): number {
  'worklet';
  return Math.abs(height) + Math.max(SMALLEST, (1 - progress) * bottomInset);
}
