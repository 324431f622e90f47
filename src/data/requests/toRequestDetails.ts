import { withoutNulls } from '@/utils/collections';
import type { RequestDetails } from './RequestDetails';
import { withStatusText } from './withStatusText';

/** Fields of a profile before and after a change. There null says something: the field is empty. */
type Changesets = { changeset?: object | null; old_changeset?: object | null };

/** One request as the client reads it, of whatever the service has answered. */
export function toRequestDetails(answer: RequestDetails & Changesets): RequestDetails {
  const { changeset, old_changeset } = answer;
  return {
    // A day of overtime outside any shift says null; one that is silent has the request's own.
    ...withStatusText(withoutNulls(answer, { employee_shift: null })),
    ...(changeset && { changeset }),
    ...(old_changeset && { old_changeset }),
  };
}
