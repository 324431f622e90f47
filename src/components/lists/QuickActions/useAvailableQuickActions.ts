/*
 * Narrows the fixed shortcuts to the request types returned for the current user, and adds them as
 * `actions` to the query's own fields, so callers read loading and failure from the same object.
 */
import { useApplicableRequestTypesQuery } from '@/data/requests/requestQueries';
import { useCurrentUser } from '@/data/session/useCurrentUser';
import { QUICK_ACTIONS_DICT } from './QUICK_ACTIONS_DICT';

/**
 * Leaves out the two entries without a `requestType`, which no returned type could match.
 */
const { General, EditQuickActions, ...requests } = QUICK_ACTIONS_DICT;
const REQUESTS = Object.values(requests);

/** The shortcuts to those requests that the signed-in employee may file. */
export function useAvailableQuickActions() {
  const employeeId = useCurrentUser((employee) => employee?.id);
  const query = useApplicableRequestTypesQuery(employeeId);
  // Without data the set is empty, and so is `actions`.
  const types = new Set(query.data?.data?.request_types?.map(({ type }) => type));
  const actions = REQUESTS.filter(({ requestType }) => types.has(requestType));
  return { ...query, actions };
}
