/*
 * Follows entered answers to the two request bodies: which steps count as empty, what the
 * validation of one step contains, what the submission of all steps contains, and how document
 * fields become entries.
 */
import { expect, test } from 'vitest';
import {
  createSubmission,
  createValidationParams,
  isEmptyStepData,
} from './createValidationParams';
import { getEmployeeDocs } from './employeeDocs';

const file = { data: 'data:,x', filename: 'x.pdf' };
const entry = (id: number, ...files: object[]) => ({ employment_file_type_id: id, files });
const customFields = [{ id: 3, data_type: 'Number', name_en: '' }];

// A zero inside a step is an answer, but an empty list isn't. For documents, one entry with a file
// is enough, here entry 9.
test.each([
  ['passport', undefined, true],
  ['passport', { passport_number: '' }, true],
  ['address', { building_number: 0 }, false],
  ['additional_info', { 2: [] }, true],
  ['employee_docs', [entry(8), entry(9)], true],
  ['employee_docs', [entry(8), entry(9, file)], false],
  ['employee_docs', {}, true],
] as const)('%s with %j is empty: %j', (step, value, isEmpty) => {
  expect(isEmptyStepData(step, value)).toBe(isEmpty);
});

// The passport answers are there but must not appear in the body. Entry 9 is dropped because its
// only file has an empty name.
test('a step is validated by itself, with only those documents whose file has a name', () => {
  const values = {
    passport: { passport_number: 'A1' },
    employee_docs: [entry(8, file), entry(9, { ...file, filename: '' })],
  };
  expect(createValidationParams(7, 'employee_docs', values, customFields)).toEqual({
    id: 7,
    step_name: 'employee_docs',
    onboarding_employee: { employee_docs: [entry(8, file)] },
  });
});

// The text '0' arrives as the number 0, because question 3 has the type `Number`. Steps without a
// value add no key, whereas the documents keep theirs even though entry 8 has no file.
test('all steps are submitted together, with an empty list when no document was attached', () => {
  const values = {
    passport: { passport_number: 'A1' },
    additional_info: { 3: '0' },
    employee_docs: [entry(8)],
  };
  expect(createSubmission(7, 'employee_docs', values, customFields).onboarding_employee).toEqual({
    passport: { passport_number: 'A1' },
    custom_field_employees_attributes: [
      { custom_field_id: 3, value: 0, custom_field_option_id: null },
    ],
    employee_docs: [],
  });
});

// Type 7 has no `files_7` among the answers and gets no entry. Type 9 has the key with blank text,
// so it gets an entry without files, and its blank date is left out.
test('a document is sent with its files and, if entered, with its expiry date', () => {
  const fileTypes = [7, 8, 9].map((id) => ({ id, name_i18n: '' }));
  const answers = { files_8: [file], expiry_8: '2030-01-01', files_9: '', expiry_9: '' };
  expect(getEmployeeDocs(answers, fileTypes)).toEqual([
    { ...entry(8, file), expiry_date: '2030-01-01' },
    entry(9),
  ]);
});
