import { toastFailure } from '@/components/toastFailure';
import { useRequestDecisions } from '@/data/requests/useRequestDecisions';
import { useOpenRequest } from '../OpenRequestContext';

/** Decisions on the open request. What succeeds shows itself in the refreshed details. */
export function useToastedDecisions() {
  const { details, requestParams } = useOpenRequest();
  return useRequestDecisions(details, requestParams, { onFailure: toastFailure });
}
