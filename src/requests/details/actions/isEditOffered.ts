import { listKinds } from '@/data/requests/listKinds';
import type { RequestDetails } from '@/data/requests/RequestDetails';
import { getRequestUses } from '@/data/requests/rights/getRequestUses';

const NEVER_CHANGED: readonly (string | undefined)[] = listKinds(
  (kind, { isNeverChanged }) => isNeverChanged && [kind],
);

/** Whether "Edit" is offered. For kinds that can't be changed, it would file a second request. */
export const isEditOffered = (details: RequestDetails): boolean =>
  getRequestUses(details).canEdit && !NEVER_CHANGED.includes(details.request_type);
