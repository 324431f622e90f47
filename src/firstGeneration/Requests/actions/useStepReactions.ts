import { useDecisionAlerts } from '@/data/requests/useRequestActions';
import type { DecisionReactions } from '@/data/requests/useRequestCancelAction';
import { alerts } from '@/platform/alerts';

/** After a decision on a step of the workflow, the request stays open. */
export function useStepReactions(): DecisionReactions {
  const { onFailure } = useDecisionAlerts();
  return {
    onDone: ({ message }) => {
      if (message) alerts.alert('', message);
    },
    onFailure,
  };
}
