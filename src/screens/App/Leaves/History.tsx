/*
 * Turns the applied filters into a history request for one employee and shows the result as cards
 * of past leaves. The filters come in as props, so applying others in the sheet leads to a request
 * with new parameters.
 */
import { ALWAYS_STALE } from '@/core/query/freshness';
import {
  getLeavesHistoryParamsFromFormValues,
  type LeavesFiltersFormValues,
} from '@/data/leaves/leaveFilters';
import { useLeavesHistoryQuery } from '@/data/leaves/leavesQueries';
import { useTranslation } from '@/i18n/useTranslation';
import { LeaveItemV2 } from './LeaveItemV2';
import { LeaveList } from './LeaveList';

type Props = {
  userId: number;
  filters: LeavesFiltersFormValues;
  entity: { organization_entity_id?: number };
};

export function History({ userId, filters, entity }: Props) {
  const { t } = useTranslation();
  // The entity is spread last, so its id wins over an equally named filter parameter.
  const history = useLeavesHistoryQuery(
    userId,
    { ...getLeavesHistoryParamsFromFormValues(filters), ...entity },
    { staleTime: ALWAYS_STALE },
  );
  // Until a response has arrived, `rows` is undefined. No `booked` is passed, as a past card has
  // no row for it.
  return (
    <LeaveList
      query={history}
      rows={history.data?.data?.leave_history}
      getId={({ id }) => id}
      renderRow={(leave) => (
        <LeaveItemV2
          state="past"
          name={leave.name}
          from={leave.from}
          to={leave.to}
          days={leave.applied_days}
          deducted={leave.deducted_balance}
        />
      )}
      emptyTitle={t('no_leaves_history_yet')}
    />
  );
}
