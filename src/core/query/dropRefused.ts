import type { Query } from '@tanstack/react-query';
import { ApiFailure } from '../http/ApiFailure';

/** Whether the record no longer exists or the person may no longer see it. */
const isTakenAway = (failure: unknown) =>
  failure instanceof ApiFailure &&
  !failure.isForeign &&
  (failure.status === 404 || (failure.status === 403 && !failure.fields.required_change_password));

/**
 * Removes the cached data when a reload returns 403 or 404, because the person may no longer see
 * it.
 */
export function dropRefused(failure: unknown, query: Query<unknown, unknown, unknown>): void {
  const { data, fetchMeta } = query.state;
  // When only a further page fails, the loaded ones stay.
  if (data === undefined || fetchMeta?.fetchMore || !isTakenAway(failure)) return;
  query.setState({ data: undefined, dataUpdatedAt: 0 });
}
