/*
 * Merges the two leave arrays of one summary into a single list of cards, tagging each row with
 * the state that its card shows. The query goes to LeaveList along with the rows.
 */
import type { useLeavesByEmployeeIdQuery } from '@/data/leaves/leavesQueries';
import { useTranslation } from '@/i18n/useTranslation';
import { LeaveItemV2 } from './LeaveItemV2';
import { LeaveList } from './LeaveList';

type Props = { summary: ReturnType<typeof useLeavesByEmployeeIdQuery> };

/** The leaves under way, then those to come. */
export function CurrentAndScheduled({ summary }: Props) {
  const { t } = useTranslation();
  // Without data both arrays are undefined, so the rows become an empty array, not undefined.
  const { running_leaves, upcomming_leaves } = summary.data?.data ?? {};
  // Running leaves are spread first, which fixes their place on top. Null entries and those
  // without a leave type are dropped, so `getId` and `renderRow` can read `leave` unchecked.
  const rows = [
    ...(running_leaves ?? []).map((leave) => ({ leave, state: 'running' as const })),
    ...(upcomming_leaves ?? []).map((leave) => ({ leave, state: 'upcoming' as const })),
  ].filter(({ leave }) => leave?.leave_type);
  return (
    <LeaveList
      query={summary}
      rows={rows}
      getId={({ leave }) => leave.id}
      renderRow={({ leave, state }) => (
        <LeaveItemV2
          state={state}
          name={leave.leave_type}
          from={leave.start_date}
          to={leave.end_date}
          days={leave.applied_days}
          deducted={leave.deducted_balance}
          booked={leave.reserved_balance}
        />
      )}
      emptyTitle={t('no_leaves_current_yet')}
    />
  );
}
