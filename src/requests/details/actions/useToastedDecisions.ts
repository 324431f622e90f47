import { toastFailure } from '@/components/messages/toastFailure';
import { useRequestActions } from '@/data/requests/useRequestActions';
import { useOpenRequest } from '../OpenRequestContext';

/** Decisions on the open request. What succeeds shows itself in the refreshed details. */
export function useToastedDecisions() {
  const { details, requestParams } = useOpenRequest();
  return useRequestActions(details, requestParams, { onFailure: toastFailure });
}
