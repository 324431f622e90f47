/*
 * Turns the changes recorded for an excuse into two rows for display: one picked by the type of
 * excuse, then one for the deductable minutes. Each row passes both sides of a change through the
 * same reader, which settles the text and whether it is highlighted.
 */
import type { Translate } from '@/i18n/i18n';
import type { ExcuseFacts, RecordChange } from '@/requests/kinds/Excuse/ExcuseFacts';
import { writeMinutes } from '../../details/writeMinutes';

export type ChangedValue = { text: string; isBad: boolean };
export type ExcuseChange = { title: string; from: ChangedValue; to: ChangedValue };

/** The service's English labels. In Arabic, no status is highlighted. */
const BAD_STATES = ['Absent', 'Incomplete'];

type Side = RecordChange['from'];
/**
 * False for null, 0 and text that isn't a number, since NaN > 0 is false.
 */
const isSome = (minutes: Side) => Number(minutes) > 0;

/**
 * The changes that an approval would make to the attendance record, limited to those that the type
 * of excuse is about.
 */
export function getExcuseChanges(
  { excuse_type, record_changes }: Partial<ExcuseFacts>,
  t: Translate,
): ExcuseChange[] {
  const { status_i18n, allowed_delay, allowed_shortage, deductable } = record_changes ?? {};
  // A missing change still gives a row: both sides are read as undefined and become "--".
  const compare = (
    title: string,
    change: RecordChange | null | undefined,
    read: (side: Side) => ChangedValue,
  ) => ({ title, from: read(change?.from), to: read(change?.to) });

  const write = (side: Side) => (isSome(side) ? writeMinutes(side) : '--');
  const readTime = (side: Side) => ({ text: write(side), isBad: false });
  // Minutes lost count as bad as soon as they exceed 0, so 30 to 0 reads as a highlighted "30
  // mins", then a plain "--".
  const readLoss = (side: Side) => ({ text: write(side), isBad: isSome(side) });
  const readState = (side: Side) => {
    const text = String(side || '--');
    return { text, isBad: BAD_STATES.includes(text) };
  };

  const own = () => {
    switch (excuse_type) {
      case 'late_arrival':
        return compare('Allowed delay', allowed_delay, readTime);
      case 'early_departure':
        return compare('Allowed shortage', allowed_shortage, readTime);
      case 'full_day':
        return compare('Status', status_i18n, readState);
      default:
        // Passes undefined on purpose of the row's shape: other types show "--" on both sides,
        // even if the record holds a status change.
        return compare('Status', undefined, readState);
    }
  };
  return [own(), compare(t('deductable'), deductable, readLoss)];
}
