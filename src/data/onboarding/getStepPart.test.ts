/*
 * Runs `getStepPart` over a table of steps, answers and expected parts, with `lists` supplying
 * five questions of different data types and two document types. Blank fields have to disappear,
 * and a step with nothing left gives an empty object instead of an empty key.
 */
import { expect, test } from 'vitest';
import { getStepPart } from './getStepPart';

const field = (id: number, data_type: string) => ({ id, data_type, name_en: '' });
const lists = {
  customFields: [
    field(1, 'SingleSelectList'),
    field(2, 'MultiSelectList'),
    field(3, 'Number'),
    field(4, 'Boolean'),
    field(5, 'Link'),
  ],
  fileTypes: [
    { id: 8, name_i18n: '' },
    { id: 9, name_i18n: '' },
  ],
};
const file = { data: 'data:,x', filename: 'x.pdf' };
/**
 * A removed option that is still in the list with its mark; it must not count as chosen.
 */
const taken = { value: 21, _destroy: true };

// Next to `taken`, only option 22 is sent for question 2. The texts '0' and 'false' are answers
// and arrive as 0 and false. A date alone doesn't keep a document: type 8 without files is dropped
// despite its expiry date.
test.each([
  [
    'passport',
    { passport_number: 'A1', passport_issue_place: '', passport_attachments: null },
    { passport: { passport_number: 'A1' } },
  ],
  ['passport', { passport_number: '' }, {}],
  ['additional_info', { 1: '', 2: [taken], 3: '', 4: '' }, {}],
  [
    'additional_info',
    { 1: '11', 2: [taken, { value: 22 }], 3: '0', 4: 'false', 5: 'a.example' },
    {
      custom_field_employees_attributes: [
        { custom_field_id: 1, value: null, custom_field_option_id: 11 },
        { custom_field_id: 2, value: null, custom_field_option_id: 22 },
        { custom_field_id: 3, value: 0, custom_field_option_id: null },
        { custom_field_id: 4, value: false, custom_field_option_id: null },
        { custom_field_id: 5, value: 'a.example', custom_field_option_id: null },
      ],
    },
  ],
  [
    'employee_docs',
    { files_8: [], expiry_8: '2030-01-01', files_9: [{ ...file, filename: '' }] },
    {},
  ],
  [
    'employee_docs',
    { files_8: [file], expiry_8: '2030-01-01', files_9: [file], expiry_9: '' },
    {
      employee_docs: [
        { employment_file_type_id: 8, files: [file], expiry_date: '2030-01-01' },
        { employment_file_type_id: 9, files: [file] },
      ],
    },
  ],
] as const)('%s with %j', (step, answers, part) => {
  expect(getStepPart(step, answers, lists)).toEqual(part);
});
