import { getRequestSource } from '@/data/requests/getRequestSource';
import {
  parseSehaShowRequest,
  withOuterSehaFallback,
} from '@/data/requests/seha/parseSehaShowRequest';
import type { SehaFacts } from '@/data/requests/seha/SehaFacts';
import { useShowSehaFeatures } from '@/data/requests/seha/useSehaOrganization';
import { useOpenRequest } from '../details/OpenRequestContext';

/** The open leave as Seha checks it; those who decide about leaves see it, not the employee. */
export function useSehaRequest() {
  const { details, isFromTeamList } = useOpenRequest();
  const isShown = useShowSehaFeatures() && isFromTeamList;
  if (!isShown) return undefined;
  return parseSehaShowRequest(
    withOuterSehaFallback(getRequestSource<SehaFacts>(details), details as SehaFacts),
  );
}
