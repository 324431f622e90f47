/*
 * Guards the conversion in `getArcs`: without it, adding '1500.5' to the sum would join texts, not
 * numbers.
 */
import { expect, test } from 'vitest';
import { getArcs } from './getArcs';

const slice = (value: number | string) => ({ name: '', value: value as number, color: '#000000' });

test('an amount given as text is counted as a number', () => {
  const amounts = [10_000.5, 2500, 1500.5];
  expect(getArcs([10_000.5, 2500, '1500.5'].map(slice))).toEqual(getArcs(amounts.map(slice)));
});
