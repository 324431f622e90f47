import { withoutNulls } from '@/utils/collections';
import type { RequestDetails } from './RequestDetails';
import { withStatusText } from './withStatusText';

/** Fields of a profile before and after a change. There null says something: the field is empty. */
type Changesets = { changeset?: object | null; old_changeset?: object | null };

/** Converts the service's response to the request that the client works with. */
export function toRequestDetails(answer: RequestDetails & Changesets): RequestDetails {
  const { changeset, old_changeset } = answer;
  return {
    // In a day of overtime, null means outside any shift. Without the member, the shift of the
    // request applies.
    ...withStatusText(withoutNulls(answer, { employee_shift: null })),
    ...(changeset && { changeset }),
    ...(old_changeset && { old_changeset }),
  };
}
