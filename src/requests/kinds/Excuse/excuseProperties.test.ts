/*
 * Checks which rows the details screen gets for an excuse: the changes an approval would make and
 * the times in the summary. Both tests run the real translations, so the expected texts also
 * depend on their wording.
 */
import { expect, test } from 'vitest';
import type { RequestDetails } from '@/data/requests/RequestDetails';
import { t } from '@/i18n/i18n';
import type { ExcuseFacts } from './ExcuseFacts';
import { getExcuseRecordChangeItems, getExcuseSummaryProperties } from './excuseProperties';

type Excuse = RequestDetails & Partial<ExcuseFacts>;

/**
 * Covers numbers, a number as text and a null. `allowed_shortage` goes from 0 to null, has no text
 * on either side and so gives no row.
 */
const CHANGES = {
  status_i18n: { from: 'Late', to: 'Present' },
  allowed_delay: { from: 0, to: '30' },
  allowed_shortage: { from: 0, to: null },
  deductable: { from: 15, to: 0 },
};

// "Pending" with a capital shows that the case of the status doesn't matter.
test.each<[string, Excuse, string[]]>([
  [
    'what changes and what it replaces',
    { status: 'Pending' },
    ['status: Late > Present', 'allowed-delay:  > 30 mins', 'deductable: 15 mins > –'],
  ],
  ['nothing once it is decided', { status: 'approved' }, []],
  ['nothing for a cancellation', { status: 'pending', is_cancellation_request: true }, []],
])('the record of the day shows %s', (_, excuse, shown) => {
  const items = getExcuseRecordChangeItems({ ...excuse, record_changes: CHANGES }, t);
  // A row without an old value leaves `previousValue` undefined; the default turns it into an
  // empty text, which explains the two spaces in the expected line.
  const texts = items.map(
    ({ id, previousValue = '', value }) => `${id}: ${previousValue} > ${value}`,
  );
  expect(texts).toEqual(shown);
});

test('only an excuse in the middle of the day shows its start and end', () => {
  const countTimes = (excuse_type: string) => {
    const excuse: Excuse = { excuse_type, from_time: '10:00 AM', to_time: '11:00 AM' };
    const rows = getExcuseSummaryProperties(excuse, t);
    return rows.filter(({ labelKey }) => labelKey === 'label.from' || labelKey === 'label.to')
      .length;
  };
  expect(['late_arrival', 'middle_of_day'].map(countTimes)).toEqual([0, 2]);
});
