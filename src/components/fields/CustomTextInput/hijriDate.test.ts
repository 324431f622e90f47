import { expect, test } from 'vitest';
import { getStoredText } from '../InputField/getStoredText';
import { maskDate } from './hijriDate';

/** The stored text after each change of the input; "…" stands for the text before. */
function type(...texts: string[]): string[] {
  let last = '';
  return texts.map((text) => {
    last = getStoredText(maskDate(text.replace('…', last)), last, { isHijriDate: true });
    return last;
  });
}

test('hyphens are added between typed digits', () => {
  expect(type('…1', '…2', '…0', '…3', '…1', '…4', '…4', '…5', '…6', '…٧')).toEqual([
    '1',
    '12',
    '12-0',
    '12-03',
    '12-03-1',
    '12-03-14',
    '12-03-144',
    '12-03-1445',
    '12-03-1445',
    '12-03-1445',
  ]);
  expect(type('١٢', '…٠x')).toEqual(['12', '12-0']);
});

test('every character can be deleted, a hyphen too', () => {
  expect(type('12345', '12-34-', '12-34', '12-3')).toEqual(['12-34-5', '12-34-', '12-34', '12-3']);
  expect(type('12-34-5', '12-34-', '…6')).toEqual(['12-34-5', '12-34-', '12-34-6']);
});

test('a pasted date is read from its start', () => {
  expect(type('1445/03/12')).toEqual(['14-45-0312']);
});
