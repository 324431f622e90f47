export type Range = { min: number; max: number; step: number };

export const keepInRange = (value: number, { min, max }: Range) =>
  Math.min(Math.max(value, min), max);

/**
 * The value at a position, given as a share of the track. The ends of the track return `min` and
 * `max`, even if these aren't multiples of the step.
 */
export function getValueAt(share: number, range: Range): number {
  const { min, max, step } = range;
  if (share <= 0) return min;
  if (share >= 1) return max;
  return keepInRange(min + Math.round((share * (max - min)) / step) * step, range);
}

export function getSliderAccessibilityLabel(value?: number, min?: number, max?: number): string {
  if (value === undefined || min === undefined || max === undefined) return 'Slider';
  return `Slider, current value ${value}, range ${min} to ${max}`;
}
