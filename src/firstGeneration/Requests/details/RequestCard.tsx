/*
 * Builds the list card at the top of the details. It takes the open request from the context and
 * what the kind of request adds from the props, joins both into one list of properties, and lets
 * useCardLines turn that list into lines.
 */
import {
  findRequester,
  getIsCancellation,
} from '@/requests/details/builders/getRequestCardProperties';
import { useOpenRequest } from '@/requests/details/OpenRequestContext';
import type { RequestDetailsProperty } from '@/requests/details/properties/RequestDetailsProperty';
import type { RequestViewProps } from '@/requests/details/RequestViewFrame';
import { getLocalizedFullName } from '@/utils/personNames';
import { RequestListCard } from '../card/RequestListCard';
import { useCardLines } from '../card/useCardLines';

/** The card with the details that all requests have, and those of the request's kind. */
export function RequestCard(props: RequestViewProps) {
  const { details } = useOpenRequest();
  // The default applies to an undefined number only; a null passed by the caller stays null.
  const { typeLabels, number = details.sequential_id, isPayrun, facts = [] } = props;
  const { employee, status, approvals } = details;
  // The cancellation badge comes before the kind's own labels. When the request is no
  // cancellation, this entry is false and is dropped below together with empty labels.
  const types = [getIsCancellation(details, props) && 'cancellation', ...typeLabels];
  const id: RequestDetailsProperty = { type: 'text', labelKey: 'requestID', value: number };
  const type: RequestDetailsProperty = {
    type: 'badges',
    labelKey: 'requestType',
    badges: types.flatMap((text) => (text ? { text } : [])),
  };
  // Payrun requests lead with the type, others with the number; status and the kind's facts
  // follow.
  const head: RequestDetailsProperty[] = [
    ...(isPayrun ? [type, id] : [id, type]),
    { type: 'status-badge', labelKey: 'status', status },
  ];
  const requester = findRequester(details, props);
  return (
    <RequestListCard
      userInfo={employee}
      createdAt={props.filedAt ?? details.created_at}
      requestStatus={{ is_automation: approvals?.[0]?.is_action_by_automation }}
      requestBy={{ name: getLocalizedFullName(requester), visible: Boolean(requester) }}
      request={details}
      requestDetails={useCardLines([...head, ...facts])}
    />
  );
}
