import { useOpenRequest } from '@/requests/details/OpenRequestContext';
import type { RequestDetailsProperty } from '@/requests/details/properties/RequestDetailsProperty';
import type { RequestViewProps } from '@/requests/details/RequestViewFrame';
import { RequestListCard } from '../card/RequestListCard';
import { useCardLines } from '../card/useCardLines';

/** What every request says first, and the facts of its kind. */
export function RequestCard(props: RequestViewProps) {
  const { details } = useOpenRequest();
  const { typeLabels, number = details.sequential_id, facts = [] } = props;
  const { created_by, employee, status, approvals, request_corrections } = details;
  const types = [details.is_cancellation_request ? 'cancellation' : undefined, ...typeLabels];
  const head: RequestDetailsProperty[] = [
    { type: 'text', labelKey: 'requestID', value: number },
    {
      type: 'badges',
      labelKey: 'requestType',
      badges: types.flatMap((text) => (text ? { text } : [])),
    },
    { type: 'status-badge', labelKey: 'status', status },
  ];
  const creator = created_by?.id === employee?.id ? undefined : created_by?.name_i18n;
  return (
    <RequestListCard
      userInfo={employee}
      createdAt={details.created_at}
      requestStatus={{ is_automation: approvals?.[0]?.is_action_by_automation }}
      requestBy={{ name: creator ?? '', visible: Boolean(creator) }}
      corrections={status === 'pending_for_correction' ? request_corrections : undefined}
      requestDetails={useCardLines([...head, ...facts])}
    />
  );
}
