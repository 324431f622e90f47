/*
 * Checks which rows of the details each type of stored answer produces. Every case passes one
 * answer through getCustomFieldProperties and compares only the properties that matter to it.
 */
import { expect, test } from 'vitest';
import type { CustomRequestMetadataEntry } from '@/data/requests/custom/CustomRequestType';
import { getCustomFieldProperties } from './getCustomFieldProperties';

const names = { name_en: 'Who', name_ar: 'من' };
/**
 * The id is a number here but a text in the answers, as in '42', so the lookup must bridge the
 * two.
 */
const people = [{ id: 42, name: 'Sara' }];

// An unknown person still gets a row, with no value, whereas an empty answer or an unknown type
// gets none.
test.each<[string, unknown, unknown, object[]]>([
  ['text', 'text', ['Blue'], [{ label: 'Who', value: 'Blue' }]],
  ['a number as it was typed', 'number', ['1500.50'], [{ value: '1500.50' }]],
  ['a day in full', 'date', ['2024-03-05'], [{ value: 'Tuesday 5 March 2024' }]],
  ['every choice', 'multiple_choice', ['A', 'B'], [{ badges: [{ text: 'A' }, { text: 'B' }] }]],
  ['a person by an id that is a text', 'employees_selector', ['42'], [{ value: people[0] }]],
  ['a person whom nobody described', 'employees_selector', ['7'], [{ value: undefined }]],
  ['nothing without an answer', 'text', [], []],
  ['nothing for a field of another time', 'signature', ['x'], []],
])('tells %s', (_, type, value, rows) => {
  const answer = { ...names, type, value } as CustomRequestMetadataEntry;
  const told = getCustomFieldProperties([answer], people);
  expect(told).toHaveLength(rows.length);
  expect(told).toMatchObject(rows);
});

test('names an answer in the other language if its field has only that name', () => {
  // The label must fall back to the Arabic name when the English one is empty.
  const answer = { name_en: '', name_ar: 'من', type: 'text' as const, value: ['Sara'] };
  expect(getCustomFieldProperties([answer], [])).toMatchObject([{ label: 'من' }]);
});
