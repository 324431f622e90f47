import { toastFailure } from '@/components/messages/toastFailure';
import { useRequestActions } from '@/data/requests/useRequestActions';
import type { DecisionReactions } from '@/data/requests/useRequestCancelAction';
import { useOpenRequest } from '../OpenRequestContext';

/** Today's details stay open: what succeeds shows itself in them. */
const IN_PLACE: DecisionReactions = { onFailure: toastFailure };

/** Decisions on the open request. */
export function useRequestDecisions(reactions = IN_PLACE) {
  const { details, requestParams, isAwaited } = useOpenRequest();
  const decisions = useRequestActions(details, requestParams, reactions);
  return { ...decisions, loading: decisions.loading || isAwaited };
}
