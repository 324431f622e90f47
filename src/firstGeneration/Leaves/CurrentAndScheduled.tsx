import type { useLeavesByEmployeeIdQuery } from '@/data/leaves/leavesQueries';
import { useTranslation } from '@/i18n/useTranslation';
import { LeaveCards } from './LeaveCards';
import { LeaveItem } from './LeaveItem';

type Props = { summary: ReturnType<typeof useLeavesByEmployeeIdQuery> };

/** The leaves under way, then those to come. */
export function CurrentAndScheduled({ summary }: Props) {
  const { t } = useTranslation();
  const { running_leaves, upcomming_leaves } = summary.data?.data ?? {};
  const leaves = [...(running_leaves ?? []), ...(upcomming_leaves ?? [])];
  return (
    <LeaveCards
      query={summary}
      // The service also lists empty entries, which lack `leave_type`.
      rows={leaves.filter((leave) => leave?.leave_type !== undefined)}
      renderRow={(leave) => <LeaveItem item={leave} leaveType="CURRENT_AND_SCHEDULED" />}
      emptyText={t('no_leaves_current_yet')}
    />
  );
}
