import { listKinds } from '@/data/requests/listKinds';
import type { RequestDetails } from '@/data/requests/RequestDetails';
import { getRequestUses } from '@/data/requests/rights/getRequestUses';

const NEVER_CHANGED: readonly (string | undefined)[] = listKinds(
  (kind, { isNeverChanged }) => isNeverChanged && [kind],
);

/** Of a kind that is never changed, "Edit" would file a second request beside the first. */
export const isEditOffered = (details: RequestDetails): boolean =>
  getRequestUses(details).canEdit && !NEVER_CHANGED.includes(details.request_type);
