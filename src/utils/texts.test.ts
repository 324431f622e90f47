/*
 * Pins down edge cases of the text helpers: dots in paths and queries, two ways of shortening, and
 * non-ASCII input.
 */
import { expect, test } from 'vitest';
import { toWesternDigits } from './digits';
import {
  encodedString,
  getFileExtensionAndName,
  longTextHandler,
  queryStringParams,
  truncateString,
} from './texts';

test.each([
  ['files/report.pdf?x=1', 'report', 'pdf'],
  ['my.report.pdf', 'report', 'pdf'],
  ['https://files.example/a/report.pdf?signature=1.2&name=x.png', 'report', 'pdf'],
  ['https://files.example/download?file=report.pdf', 'download?file=report', 'pdf'],
])('%s is the file %s of type %s', (text, fileName, extension) => {
  // The last row's path has no dot, so the query is searched and stays in the name.
  expect(getFileExtensionAndName(text)).toMatchObject({ fileName, extension });
});

test('a name without a dot has no type', () => {
  const names = ['report', '', 'https://files.example/a/report'];
  // The address has its only dot in the host; the slash after it rules out an extension.
  expect(names.map(getFileExtensionAndName)).toEqual([null, null, null]);
});

test('one function adds "..." to the limit, the other one includes it', () => {
  const name = 'Abdulrahman Al-Otaibi Junior';
  expect(truncateString(name, 20)).toBe('Abdulrahman Al-Ot...');
  // The cut leaves a trailing space, which is trimmed: 11 + 3 = 14 characters.
  expect(longTextHandler(name, 12)).toBe('Abdulrahman...');
});

test('characters outside ASCII are encoded', () => {
  // btoa throws above code 255, hence the UTF-8 bytes D8 A3.
  expect(encodedString('أ')).toBe('2KM=');
  expect(queryStringParams({ 'filter[from]': 'a b', to: undefined, by: null })).toBe(
    'filter%5Bfrom%5D=a%20b&by=null',
  );
  expect(toWesternDigits('٠٥٩ ۰۵۹')).toBe('059 059');
});
