/*
 * Checks how answers are judged and tidied, without rendering the form. The table covers single
 * answers by kind, and the other two tests cover a field that depends on another one and the
 * conversion of digits.
 */
import { expect, test } from 'vitest';
import { findFault, tidyAnswers } from './findFault';
import { FIXED_FIELDS } from './fixedFields';
import type { FieldKind } from './StepField';

/**
 * A complete file. The table empties its `data` to get one that counts as unanswered.
 */
const file = { data: 'data:,x', filename: 'x.pdf' };
const required = 'communcation.required';

// The last column is needed only where being required changes the result: a blank text is fine if
// optional and a fault if required, while '12A' is the same fault in both cases.
test.each<[FieldKind, answer: unknown, fault: string | undefined, faultIfRequired?: string]>([
  ['text', '  ', undefined, required],
  ['email', '', undefined, required],
  ['email', 'omar@home', 'invalid_email'],
  ['email', "o'neil@home.com", undefined],
  ['number', '12A', 'Must_be_a_number'],
  ['phone', '51234567x', 'Must_be_a_number'],
  ['phone', '5', 'invalid_phone'],
  ['phone', '512345678', undefined],
  ['file', {}, undefined, required],
  ['file', file, undefined],
  ['files', [{ ...file, data: '' }], undefined, required],
  ['choices', [{ value: 1, _destroy: true }], undefined, required],
])('a field for %s that holds %j', (kind, answer, fault, faultIfRequired = fault) => {
  // The calling code matters only to the phone rows, where '5' is refused and '512345678' accepted
  // for 966.
  const answers = { x: answer, country_phone_code: '966' };
  const field = { name: 'x', kind, label: '' };
  expect(findFault({ ...field, isRequired: false }, answers)).toBe(fault);
  expect(findFault({ ...field, isRequired: true }, answers)).toBe(faultIfRequired);
});

test('the expiry date of a document is required once a file is attached', () => {
  const expiry = { name: 'e', kind: 'date', label: '', isRequired: true, wantedWith: 'f' } as const;
  // `wantedWith` overrides `isRequired` in both directions: a required date without a file passes,
  // and an optional one with a file doesn't.
  expect(findFault(expiry, { f: [], e: '' })).toBeUndefined();
  expect(findFault({ ...expiry, isRequired: false }, { f: [file], e: '' })).toBe(required);
});

test('numbers of documents and addresses are sent in Western digits, texts as typed', () => {
  // The kinds come from the real field list, so changing `document_number` there from 'code' to
  // 'text' would fail this test.
  const fields = Object.values(FIXED_FIELDS).flatMap((step) =>
    step.map(({ key: name, kind }) => ({ name, kind, label: '', isRequired: false })),
  );
  const typed = {
    passport_number: 'A١٢٣',
    document_number: '٢٢٥٥',
    building_number: '٧',
    saudi_postal_code: '١٢٣٤٥',
    paci_number: '٩٠',
    street_name: 'شارع ٥',
  };
  expect(tidyAnswers(fields, typed)).toEqual({
    passport_number: 'A123',
    document_number: '2255',
    building_number: '7',
    saudi_postal_code: '12345',
    paci_number: '90',
    street_name: 'شارع ٥',
  });
});
