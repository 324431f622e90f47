/*
 * Checks which changes `getInfoChanges` lists for the details of a request, in what order and with
 * which two values. Each row holds a name, the details and the expected lines.
 */
import { expect, test } from 'vitest';
import { getInfoChanges } from './getInfoChanges';

/**
 * Derived from the function, because its parameter type is not exported.
 */
type Details = Parameters<typeof getInfoChanges>[0];

/**
 * Supplies the present photo in rows without an `old_changeset`; where there is one, the old photo
 * is read from there.
 */
const OLD = { id: 1, avatar_thumb: 'old.png' };

test.each<[string, Details, string[]]>([
  [
    'in the order of a profile, both values',
    {
      changeset: { iban: 'SA1', name: 'Sara', area: '' },
      old_changeset: { iban: 'SA0', area: 'Hawalli' },
    },
    ['name:  > Sara', 'area: Hawalli > ', 'iban: SA0 > SA1'],
  ],
  [
    'what would be deleted',
    { changeset: { name: '' }, old_changeset: { name: 'A' } },
    ['name: A > '],
  ],
  [
    'where the salary shall go',
    {
      changeset: { bank_id: '3', bank_name: 'Coast Bank', account_number: '20' },
      old_changeset: { bank_id: null, bank_name: 'Al Waha Bank', account_number: '10' },
    },
    ['bank_name: Al Waha Bank > Coast Bank', 'account_number: 10 > 20'],
  ],
  ['nothing that was empty and stays so', { changeset: { name: '' }, old_changeset: {} }, []],
  ['a new photo', { avatar: 'new.png', employee: OLD }, ['avatar: old.png > new.png']],
  ['that the photo shall go', { avatar: '', employee: OLD }, ['avatar: old.png > ']],
  ['not the photo that is there', { avatar: 'old.png', employee: OLD }, []],
  ['a first photo', { avatar: 'new.png', old_changeset: { avatar: null } }, ['avatar:  > new.png']],
  ['no photo where none was to change', { avatar: 'new.png', old_changeset: {} }, []],
])('lists %s', (_, details, changes) => {
  // An empty value leaves its side blank: a first name reads 'name:  > Sara', a deleted one 'name:
  // A > '.
  const read = getInfoChanges(details).map(({ key, from, to }) => `${key}: ${from} > ${to}`);
  expect(read).toEqual(changes);
});
