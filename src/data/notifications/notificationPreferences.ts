/*
 * Reads and changes the signed-in employee's notification preferences through one cache entry. The
 * query turns the service's answer into plain booleans, and a change edits that same entry before
 * its request is sent. Both hooks build the key from the employee's id, so they must keep deriving
 * it alike.
 */
import { useQueryClient } from '@tanstack/react-query';
import { apiGet, handleApi } from '@/core/http/handleApi';
import { ALWAYS_STALE } from '@/core/query/freshness';
import { QueryKeys } from '@/core/query/QueryKeys';
import { useQuery } from '@/core/query/useQuery';
import { useWrite, type WriteReactions } from '@/core/query/useWrite';
import { useCurrentUser } from '../session/useCurrentUser';

export type NotificationPreference = 'announcements' | 'requests_and_tasks' | 'updates';
type Preferences = Record<NotificationPreference, boolean>;
type Answer = {
  data?: {
    employee_configuration?: { options?: Partial<Record<NotificationPreference, unknown>> };
  };
};

const getAddress = (employeeId: number) =>
  `/employees/${employeeId}/configurations/web_push_notification`;

/** The service sends booleans as strings, in upper or lower case. */
const isOn = (value: unknown) => String(value).toLowerCase() === 'true';

/**
 * A preference missing from the answer counts as off, because `isOn` accepts nothing but "true" in
 * any case.
 */
async function fetchPreferences(employeeId: number): Promise<Preferences> {
  const { data } = await apiGet<Answer>(getAddress(employeeId));
  const { announcements, requests_and_tasks, updates } =
    data?.employee_configuration?.options ?? {};
  return {
    announcements: isOn(announcements),
    requests_and_tasks: isOn(requests_and_tasks),
    updates: isOn(updates),
  };
}

/** The kinds of notification that the signed-in employee wants to receive. */
export function useNotificationPreferences() {
  // Without a signed-in employee the id becomes 0, which keeps the query disabled.
  const employeeId = useCurrentUser((employee) => employee?.id) ?? 0;
  return useQuery({
    queryKey: QueryKeys.employee.notificationPreferences(employeeId),
    queryFn: () => fetchPreferences(employeeId),
    enabled: employeeId > 0,
    staleTime: ALWAYS_STALE,
  });
}

/** The new value is shown at once, and reverted when the request fails. */
export function useChangeNotificationPreference(reactions: WriteReactions) {
  const queryClient = useQueryClient();
  const employeeId = useCurrentUser((employee) => employee?.id) ?? 0;
  const queryKey = QueryKeys.employee.notificationPreferences(employeeId);
  // Merges the change into the cached preferences. With nothing cached, the updater returns
  // undefined and the cache stays untouched.
  const show = (change: Partial<Preferences>) =>
    queryClient.setQueryData<Preferences>(queryKey, (held) => held && { ...held, ...change });

  async function send(change: Partial<Preferences>) {
    // A read still under way could otherwise finish later and overwrite the new value with the old
    // one.
    await queryClient.cancelQueries({ queryKey });
    // Must be read before `show`, or there would be no earlier value to return to.
    const held = queryClient.getQueryData<Preferences>(queryKey);
    show(change);
    const request = handleApi({
      url: getAddress(employeeId),
      method: 'PUT',
      params: { employee_configuration: { options: change } },
    });
    return request.catch((failure) => {
      if (held) show(held);
      // Thrown again so that the caller of `send` still learns of the failure after the cache was
      // restored.
      throw failure;
    });
  }

  const name = ['notification-preferences', employeeId];
  return useWrite({ name, send, changes: [queryKey], isReadAfterRefusal: true }, reactions);
}
