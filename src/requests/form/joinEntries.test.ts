/*
 * Checks that entries which have got ids in storage are joined with later input, without doubling
 * those that were already sent.
 */
import { expect, test } from 'vitest';
import { joinEntries } from './joinEntries';
import { print } from './sendChange';

const taxi = { id: 1, name: 'Taxi' };
const hotel = { id: undefined, name: 'Hotel' };
const dinner = { id: undefined, name: 'Dinner' };
const storedHotel = { ...hotel, id: 2 };

// Each sent entry cancels only one equal entry: of two hotels, the first counts as sent and the
// second is added as new.
test.each([
  ['nothing', [taxi, hotel], [taxi, storedHotel]],
  ['another entry', [taxi, hotel, dinner], [taxi, storedHotel, dinner]],
  ['another one of the same', [taxi, hotel, hotel], [taxi, storedHotel, hotel]],
  ['one in place of the sent one', [taxi, dinner], [taxi, storedHotel, dinner]],
  [
    'a change of a stored one',
    [{ ...taxi, name: 'Bus' }, hotel],
    [{ id: 1, name: 'Bus' }, storedHotel],
  ],
])('stored entries are joined with what was entered later: %s', (_, entered, joined) => {
  const sent = [taxi, hotel].map(print);
  expect(joinEntries([taxi, storedHotel], entered, sent)).toEqual(joined);
});
