import { useDecisionAlerts } from '@/data/requests/useRequestActions';
import type { DecisionReactions } from '@/data/requests/useRequestCancelAction';
import { alerts } from '@/platform/alerts';

/** What is decided at a step of the workflow leaves the request open. */
export function useStepReactions(): DecisionReactions {
  const { onFailure } = useDecisionAlerts();
  return {
    onDone: ({ message }) => {
      if (message) alerts.alert('', message);
    },
    onFailure,
  };
}
