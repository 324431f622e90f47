/*
 * Draws one leave as a card: its type on top, then its dates and day counts. Entries under way or
 * to come and entries of the history name their fields differently, so `leaveType` tells which
 * shape `item` has. `getRows` turns either shape into pairs of title and value, and the card draws
 * those pairs alike.
 */
import type { LeaveEntry } from '@/data/leaves/LeaveSummary';
import type { LeaveHistoryEntry } from '@/data/leaves/leavesQueries';
import { drawings } from '@/design-system/images/drawings';
import { useAppContext } from '@/design-system/palette/appThemeContext';
import type { Translate } from '@/i18n/i18n';
import { useTranslation } from '@/i18n/useTranslation';
import { formatDay } from '@/utils/dateFormats';
import { DataRowItem } from '../widgets/DataRowItem/DataRowItem';
import { LegacyCard } from '../widgets/LegacyCard/LegacyCard';

/**
 * `leaveType` and `item` must be passed together: testing the first tells the compiler which
 * fields the second has.
 */
type Props =
  | { item: LeaveEntry; leaveType: 'CURRENT_AND_SCHEDULED' }
  | { item: LeaveHistoryEntry; leaveType: 'HISTORY' };

type Row = [title: string, value: string | null | undefined];

/**
 * A missing count is written as 0, so the row stays in the card.
 */
const writeDays = (days: number | null | undefined, t: Translate) => `${days ?? 0} ${t('days')}`;

/**
 * The titles in one result must differ, as the card uses them as React keys.
 */
function getRows(props: Props, t: Translate): Row[] {
  // These two fields exist in both shapes, so they can be read before the shape is known.
  const { applied_days, deducted_balance } = props.item;
  const days: Row[] = [
    [t('applied_days'), writeDays(applied_days, t)],
    [t('deducted_balance'), writeDays(deducted_balance, t)],
  ];
  if (props.leaveType === 'HISTORY') {
    const { from, to, return_date } = props.item;
    return [
      [t('startDate'), formatDay(from)],
      [t('endDate'), formatDay(to)],
      [t('resumption_date'), formatDay(return_date)],
      ...days,
    ];
  }
  // What remains here is a current or scheduled leave, which has a booked balance but no return
  // date.
  const { start_date, end_date, reserved_balance } = props.item;
  return [
    [t('startDate'), formatDay(start_date)],
    [t('endDate'), formatDay(end_date)],
    ...days,
    [t('booked_balance'), writeDays(reserved_balance, t)],
  ];
}

export function LeaveItem(props: Props) {
  const { t } = useTranslation();
  const { theme } = useAppContext();
  const name = props.leaveType === 'HISTORY' ? props.item.name : props.item.leave_type;
  return (
    <LegacyCard>
      <DataRowItem
        icon={drawings.holiday}
        title={t('leave_type')}
        value={name}
        valueColor={theme.PRIMARY700}
        valueBackground={theme.PRIMARY50}
      />
      {getRows(props, t).map(([title, value]) => (
        <DataRowItem key={title} icon={drawings.calendar} title={title} value={value} />
      ))}
    </LegacyCard>
  );
}
