/*
 * Follows a company's own form from the definitions of its fields to the body that is sent. The
 * definitions become rows, the flattened rows become a form, and the tests then call the form's
 * schema, takeOver and getBody directly. Rows, inputs and form are built once and shared, so a
 * test must not change them.
 */
import { expect, test } from 'vitest';
import type { CustomFields } from '@/data/requests/custom/CustomRequestType';
import type { RequestDetails } from '@/data/requests/RequestDetails';
import { getCustomForm } from './customForm';
import { getCustomInputs } from './getCustomInputs';

const named = (name: string) => ({ name_en: name, name_ar: `ar ${name}` });
/**
 * The positions are deliberately out of order across the types. 'Withdrawn' has position 0 and
 * must not appear at all, and the attachment has no position, which puts it first.
 */
const FIELDS: CustomFields = {
  text: [
    { ...named('Title'), position: 2 },
    { ...named('Note'), position: 7, is_optional: true },
    { ...named('Withdrawn'), position: 0 },
  ],
  date: [
    {
      position: 1,
      is_range: true,
      start_date_name_en: 'First day',
      start_date_name_ar: 'ar First day',
      end_date_name_en: 'Last day',
      end_date_name_ar: 'ar Last day',
    },
  ],
  number: [{ ...named('Copies'), position: 3 }],
  multiple_choice: [
    { ...named('Colours'), position: 4, is_multiple: true, possible_values: ['Red', 'Blue'] },
  ],
  employees_selector: [{ ...named('Colleague'), position: 5, is_optional: true }],
  attachment: { is_enabled: true },
};

const rows = getCustomInputs(FIELDS);
const inputs = rows.flat();
const form = getCustomForm(inputs, 12);
/**
 * Keys are built from type and position, so tests look them up by the English name instead of
 * writing them out.
 */
const keyOf = (name: string) => inputs.find(({ name_en }) => name_en === name)?.key ?? '';
const shared = { reason: '', kept: null, picked: [] };

test('fields keep their order, attachments first, both days of a period in one row', () => {
  expect(rows.map((row) => row.map(({ name_en }) => name_en))).toEqual([
    [''],
    ['First day', 'Last day'],
    ['Title'],
    ['Copies'],
    ['Colours'],
    ['Colleague'],
    ['Note'],
  ]);
});

test('two fields at the same position have an answer each', () => {
  // Both are of type text at position 2, so type and position alone would give them one key.
  const text = ['First', 'Second'].map((name) => ({ ...named(name), position: 2 }));
  const [first, second] = getCustomInputs({ text }).flat();
  expect(first?.key).not.toBe(second?.key);
});

test('all missing answers are reported at once', () => {
  // A choice marked with `_destroy` is still in the list but no longer counts, so 'Colours' is
  // expected among the missing answers.
  const removed = [{ label: 'Red', value: 'Red', _destroy: true }];
  const answers = { [keyOf('Colours')]: removed };
  const result = form.schema?.safeParse({ ...shared, answers });
  expect(result?.error?.issues.map(({ message }) => message)).toEqual([
    'attachment is Required',
    'First day is Required',
    'Last day is Required',
    'Title is Required',
    'Copies is Required',
    'Colours is Required',
  ]);
});

const entry = (name: string, type: string, ...value: string[]) => ({ ...named(name), type, value });
/**
 * Listed by type in the order in which getMetadata writes them, with dates last, so that a round
 * trip can be compared as a whole.
 */
const STORED = [
  entry('Title', 'text', 'Trade fair'),
  entry('Copies', 'number', '200'),
  entry('Colours', 'multiple_choice', 'Blue', 'Red'),
  entry('First day', 'date', '2026-03-16'),
  entry('Last day', 'date', '2026-03-18'),
];

test('an answer whose field was renamed goes to the remaining field of the same type', () => {
  // 'Copies' finds its field by name. 'Subject' matches none and goes to 'Title', the first text
  // field still without an answer; 'Note' comes later and gets nothing.
  const renamed = [entry('Copies', 'number', '200'), entry('Subject', 'text', 'Trade fair')];
  const taken = form.takeOver({ metadata: { fields_value: renamed } } as RequestDetails);
  expect(taken.answers?.[keyOf('Title')]).toBe('Trade fair');
});

test('fields that the company has named in Arabic only keep their names and answers', () => {
  // Both English names are empty. Compared by those alone, the optional note, which comes first,
  // would take the answer that belongs to the title.
  const [note, title] = ['ملاحظة', 'العنوان'].map((name_ar) => ({ name_en: '', name_ar }));
  const text = [
    { ...note, position: 1, is_optional: true },
    { ...title, position: 2 },
  ] as CustomFields['text'];
  const arabic = getCustomForm(getCustomInputs({ text }).flat(), 12);
  const result = arabic.schema?.safeParse({ ...shared, answers: {} });
  expect(result?.error?.issues).toMatchObject([{ message: 'العنوان is Required' }]);
  const fields_value = [{ ...title, type: 'text', value: ['Trade fair'] }];
  const taken = arabic.takeOver({ metadata: { fields_value } } as unknown as RequestDetails);
  expect(Object.values(taken.answers ?? {})).toEqual([undefined, 'Trade fair']);
});

test('a returned request is sent back unchanged; fields without an answer are left out', () => {
  const taken = form.takeOver({ metadata: { fields_value: STORED } } as RequestDetails);
  const values = { ...form.empty, ...taken, ...shared };
  expect(form.getBody(values, undefined)).toEqual({ metadata: STORED, attachments: [] });
  // An emptied text differs from one never filled in: '' is sent as a blank entry, while undefined
  // leaves the entry out. The copies are typed in Arabic digits and must be sent as '250'.
  const changed = { ...values.answers, [keyOf('Copies')]: '٢٥٠', [keyOf('Note')]: '' };
  expect(form.getBody({ ...values, answers: changed }, undefined).metadata).toEqual([
    STORED[0],
    entry('Note', 'text', ''),
    entry('Copies', 'number', '250'),
    ...STORED.slice(2),
  ]);
});
