import { getRequestAssociationId } from '@/data/spend/requestAssociation';
import { useOpenRequest } from './OpenRequestContext';

/** The pay run that the open request is about. */
export function usePayrunId(): number | undefined {
  const { details, openedWith } = useOpenRequest();
  return getRequestAssociationId(openedWith) ?? details.association_id ?? undefined;
}
