/*
 * Checks the form that edits a filed change of information: which sections and fields it shows,
 * which edits it refuses, what it sends and when it counts the photo as changed. The settings are
 * called directly, without a screen. Values run from `takeOver` through simulated edits to the
 * schema or to `getBody`.
 */
import { expect, test } from 'vitest';
import { type TranslationKey, t } from '@/i18n/i18n';
import { changesPhoto, getChangedSections, getInfoChangeForm } from './infoChangeForm';
import type { Changeset } from './infoFields';

/**
 * Values that belong to every request form. They complete `form.empty` before a call of `getBody`.
 */
const shared = { reason: '', kept: [], picked: [] };
const requestOf = (changeset: Changeset, info_change_request_type?: string | null) => ({
  changeset,
  metadata: { info_change_request_type },
});

/**
 * Fits two kinds of change, so the type of the request has to decide where its fields belong.
 */
const contact = { name: 'Noor', telephone: '501234567', country_phone_code: '+966' };
// Only 'emergency_contact' gives the name a field; a missing, null or unknown type leaves just the
// telephone under basic information. A country code alone still brings up the telephone, whose
// input edits both. In the last row the empty `name` gets no field while the empty `block` does.
test.each([
  [contact, undefined, { basic_information: ['telephone'] }],
  [contact, 'emergency_contact', { 'label.emergency_contact': ['name', 'telephone'] }],
  [contact, null, { basic_information: ['telephone'] }],
  [contact, 'salary', { basic_information: ['telephone'] }],
  [{ country_phone_code: '+965' }, undefined, { basic_information: ['telephone'] }],
  [
    { gender: 'Male', name: '', district: 'Olaya', block: '' },
    'family_detail',
    { 'label.family_members': ['gender'], address: ['district', 'block'] },
  ],
] as const)(
  'the changes %j of the type %s are shown in their sections',
  (changeset, type, sections) => {
    const shown = getChangedSections(requestOf(changeset, type));
    const keys = shown.map(({ title, fields }) => [title, fields.map(({ key }) => key)]);
    // Comparing as an object ignores the order of the sections, but the order of the fields within
    // each one counts.
    expect(Object.fromEntries(keys)).toEqual(sections);
  },
);

// Both values are empty, but only the postal code had one before, '13322'. Emptying it is a
// deletion and must stay editable; `street_name` never had a value and gets no field.
test('a value that the request would delete has a field', () => {
  const changeset = { saudi_postal_code: '', street_name: '' };
  const sections = getChangedSections({ changeset, old_changeset: { saudi_postal_code: '13322' } });
  expect(sections.map(({ fields }) => fields.map(({ key }) => key))).toEqual([
    ['saudi_postal_code'],
  ]);
});

// Each row holds the changeset, the edits and the expected faults. Arabic digits pass as a phone
// number, and a name of mere spaces counts as missing. A telephone that is null from the start
// passes, whereas one the user empties does not. A building number may be emptied but must not
// contain letters.
test.each([
  [contact, { telephone: '50123' }, ['invalid_phone']],
  [contact, { telephone: '' }, ['Must_be_a_number']],
  [{ telephone: null, country_phone_code: '+966' }, {}, []],
  [contact, { telephone: '٥٠١٢٣٤٥٦٧' }, []],
  [contact, { name: '  ' }, ['field_is_equired']],
  [{ telephone: '501234567' }, {}, ['field_is_equired']],
  [{ building_number: 7 }, { building_number: '7b' }, ['Must_be_a_number']],
  [{ building_number: 7 }, { building_number: '' }, []],
])('%j changed by %j', (changeset, edits, faults) => {
  const form = getInfoChangeForm(requestOf(changeset, 'emergency_contact'));
  // Edits are laid over the values taken from the request, as if a user had typed them into the
  // filled form.
  const taken = { ...form.empty, ...form.takeOver({ changeset }) };
  const result = form.schema?.safeParse({ ...taken, changes: { ...taken.changes, ...edits } });
  // A successful parse has no error, hence the empty list. The schema's messages are already
  // translated, so the expected keys are translated too.
  expect(result?.error?.issues.map(({ message }) => message) ?? []).toEqual(
    faults.map((fault) => t(fault as TranslationKey)),
  );
});

// An untouched 7 goes back as the number 7, not as '7', and `source` is returned although it is no
// field to edit; only null turns into ''. An edited number is sent as text in Western digits: '١٢'
// becomes '12'.
test('unedited values are sent back unchanged', () => {
  const changeset = { building_number: 7, district: 'Olaya', source: 12, block: null };
  const form = getInfoChangeForm(requestOf(changeset));
  const taken = { ...form.empty, ...form.takeOver({ changeset }), ...shared };
  const sent = { ...changeset, block: '' };
  expect(form.getBody(taken, undefined)).toEqual({ changeset: sent });
  const changes = { ...taken.changes, building_number: '١٢' };
  const photo = { avatar: 'data:,x', avatarName: 'me.jpg' };
  expect(form.getBody({ ...taken, ...photo, changes }, undefined)).toEqual({
    changeset: { ...sent, building_number: '12' },
    avatar: 'data:,x',
    avatar_file_name: 'me.jpg',
  });
});

// The old photo comes from `old_changeset` if there is one, otherwise from the employee. An
// `old_changeset` without an `avatar` key means that the photo was not part of the request, so
// even an address is no change.
test.each([
  [{ avatar: null }, false],
  [{ avatar: 'new', old_changeset: { avatar: 'old' } }, true],
  [{ avatar: 'old', old_changeset: { avatar: 'old' } }, false],
  [{ avatar: 'old', old_changeset: {} }, false],
  [{ avatar: 'new', employee: { id: 1, avatar_thumb: 'old' } }, true],
])('the photo of %j is changed: %s', (request, isChanged) => {
  expect(changesPhoto(request)).toBe(isChanged);
});

// `bank_id` has no field of its own, yet it must return with the corrected number. Digits are
// converted inside mixed text as well: 'SA٢' becomes 'SA2'.
test('a wrong account number can be corrected', () => {
  const changeset = { iban: 'SA1', bank_id: 3 };
  const form = getInfoChangeForm(requestOf(changeset));
  const sections = getChangedSections(requestOf(changeset));
  expect(sections.flatMap(({ fields }) => fields.map(({ key }) => key))).toEqual(['iban']);
  const body = form.getBody({ ...form.empty, ...shared, changes: { iban: 'SA٢' } }, undefined);
  expect(body).toEqual({ changeset: { iban: 'SA2', bank_id: 3 } });
});

// The request held only a country code, so an empty telephone must not be added to it; the new
// code goes out alone.
test.each([
  ['typed and deleted again', ''],
  ['never typed', undefined],
])('a phone number that was %s is not sent', (_, telephone) => {
  const changeset = { country_phone_code: '+966' };
  const form = getInfoChangeForm(requestOf(changeset));
  const changes = { country_phone_code: '+965', telephone };
  const body = form.getBody({ ...form.empty, ...shared, changes }, undefined);
  expect(body).toEqual({ changeset: { country_phone_code: '+965' } });
});
