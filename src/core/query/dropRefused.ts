import type { Query } from '@tanstack/react-query';
import { ApiFailure } from '../http/ApiFailure';

/** The right to see the record is gone, or the record itself. */
const isTakenAway = (failure: unknown) =>
  failure instanceof ApiFailure &&
  !failure.isForeign &&
  (failure.status === 404 || (failure.status === 403 && !failure.fields.required_change_password));

/** A refused reload takes the earlier answer away: what nobody may see any more doesn't stay on screen. */
export function dropRefused(failure: unknown, query: Query<unknown, unknown, unknown>): void {
  const { data, fetchMeta } = query.state;
  // The pages above stay when a further one is refused.
  if (data === undefined || fetchMeta?.fetchMore || !isTakenAway(failure)) return;
  query.setState({ data: undefined, dataUpdatedAt: 0 });
}
