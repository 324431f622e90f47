/*
 * Combines the paged team query with the signed-in employee, who is kept out of `members` and
 * reported through `isUserFound` instead. Each search has its own query key; when the key changes
 * or the page unmounts, the effect's cleanup calls `keepFirstPage` for the key used until then.
 */
import { useIsFocused } from '@react-navigation/native';
import { keepPreviousData, useQueryClient } from '@tanstack/react-query';
import { useEffect } from 'react';
import { ALWAYS_STALE } from '@/core/query/freshness';
import { keepFirstPage } from '@/core/query/pages';
import { QueryKeys } from '@/core/query/QueryKeys';
import { getPath } from '@/core/telemetry/getPath';
import { matchesFilterQuery } from '@/utils/findText';
import { isLocaleIsAR } from '@/utils/isLocaleIsAR';
import type { SessionEmployee } from '../session/SessionEmployee';
import { useCurrentUser } from '../session/useCurrentUser';
import { usePageView } from '../session/usePageView';
import { useTeamMembersInfiniteQuery } from './teamMembersQuery';

const getOwnName = ({ name, name_ar, full_name_ar, full_name_en }: SessionEmployee) =>
  (isLocaleIsAR() ? full_name_ar || name_ar : full_name_en) || name || '';

/** Data for the page with the signed-in employee's team. The service filters it by `search`. */
export function useTeam(search: string) {
  const user = useCurrentUser();
  usePageView('TeamScreen', getPath.TeamScreenPath, user?.id, useIsFocused());
  const queryClient = useQueryClient();
  // The 0 only fills the key until the employee is known; `enabled` keeps the query from loading
  // with it.
  const employeeId = user?.id ?? 0;
  useEffect(
    () => () => keepFirstPage(queryClient, QueryKeys.team.members(employeeId, search)),
    [queryClient, employeeId, search],
  );
  const query = useTeamMembersInfiniteQuery(employeeId, search, {
    enabled: !!user,
    placeholderData: keepPreviousData,
    // New colleagues should show on the next visit.
    staleTime: ALWAYS_STALE,
  });
  // Stays undefined until there is data, which differs from an empty team. During a new search
  // these may still be the previous search's members.
  const found = query.data?.pages.flatMap(({ team_members }) => team_members ?? []);
  // The own name is compared on the device, so a match doesn't depend on the service listing
  // employees in their own team.
  const isOwnNameSought = !!user && matchesFilterQuery(search, getOwnName(user));
  return {
    user,
    query,
    members: found?.filter(({ id }) => id !== user?.id),
    isUserFound: isOwnNameSought || !!found?.some(({ id }) => id === user?.id),
  };
}
