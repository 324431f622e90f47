/*
 * Checks both the place of a match and the yes or no answer of the filter against the same rows.
 */
import { expect, test } from 'vitest';
import { findText, matchesFilterQuery } from './findText';

// The mark after "2026" is ignored in the comparison but belongs to the match, which runs to the
// end of the text. A null text is searched as an empty one, so "null" is not found.
test.each([
  ['اجازة', 'طلب إجازة', 'إجازة'],
  ['إجازه', 'إِجَازَةٌ سنوية', 'إِجَازَةٌ'],
  ['هدي', 'هدى العتيبي', 'هدى'],
  ['محمد', 'مـحـمـد الحربي', 'مـحـمـد '.trim()],
  ['الرياض', 'آلرياض', 'آلرياض'],
  [' rUh ', 'Riyadh (RUH)', 'RUH'],
  ['2026', '\u2066 10 Mar 2026\u2069', '2026\u2069'],
  ['', 'Anything', ''],
  ['ruh', 'Jeddah', undefined],
  ['null', null, undefined],
])('"%s" finds in "%s": %s', (query, text, found) => {
  const place = findText(query, text);
  expect(place && text?.slice(place.from, place.from + place.length)).toBe(found);
  // The undefined text in front must not stop the search in the one after it.
  expect(matchesFilterQuery(query, undefined, text)).toBe(found !== undefined);
});
