/*
 * Checks how answers to a company's own questions become rows: plain types are converted by their
 * data type, and lists give one row for each usable option. `getRows` asks a single question with
 * the id 5.
 */
import { expect, test } from 'vitest';
import { buildCustomFieldEmployeesAttributes } from './buildCustomFieldEmployeesAttributes';

const getRows = (data_type: string, answer: unknown) =>
  buildCustomFieldEmployeesAttributes({ 5: answer }, [{ id: 5, data_type, name_en: '' }]);

// False and 0 still give a row, because only undefined, null and blank text count as unanswered.
test.each([
  ['Boolean', ' Yes ', true],
  ['Boolean', '1', true],
  ['Boolean', 'maybe', false],
  ['Boolean', false, false],
  ['Number', '2', 2],
  ['Number', 0, 0],
  ['Link', 'a.example', 'a.example'],
  ['DateTime', new Date(0), '1970-01-01T00:00:00.000Z'],
])('%s %j is sent as %j', (type, answer, value) => {
  expect(getRows(type, answer)).toEqual([
    { custom_field_id: 5, value, custom_field_option_id: null },
  ]);
});

// In the first row, 'x' becomes NaN and null fails the type check, which leaves [3, 4].
test.each([
  ['MultiSelectList', [{ value: 3, label: '' }, '4', 'x', null], [3, 4]],
  ['MultiSelectList', [{ value: 3, _destroy: true }], []],
  ['MultiSelectList', '3', []],
  ['SingleSelectList', '7', [7]],
  ['SingleSelectList', 'x', []],
  ['SingleSelectList', '', []],
  ['Number', '', []],
])('%s %j is sent with the options %j', (type, answer, options) => {
  expect(getRows(type, answer).map((row) => row.custom_field_option_id)).toEqual(options);
});

test('without answers or questions, nothing is sent', () => {
  expect(buildCustomFieldEmployeesAttributes(undefined, [])).toEqual([]);
  expect(buildCustomFieldEmployeesAttributes({ 5: 'x' }, undefined)).toEqual([]);
});
