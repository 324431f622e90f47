/*
 * Loads an employee's team in pages and brings each member into one form before the page is handed
 * to the query. `fetchTeamMembers` makes a single request, and the hook repeats it with the page
 * number that the previous response named.
 */
import type { keepPreviousData } from '@tanstack/react-query';
import { apiGet } from '@/core/http/handleApi';
import { HALF_AN_HOUR } from '@/core/query/freshness';
import { QueryKeys } from '@/core/query/QueryKeys';
import { usePagedQuery } from '@/core/query/usePagedQuery';
import { readTeamMember } from './readTeamMember';
import type { TeamMemberPage } from './TeamMember';

const PAGE_SIZE = 30;

export const fetchTeamMembers = (employeeId: number, page = 1, search?: string) =>
  apiGet<{ data?: TeamMemberPage }>(`/employees/${employeeId}/team_members`, {
    search,
    page,
    rpp: PAGE_SIZE,
  });

/**
 * Spread after the defaults, so a `staleTime` given here replaces the half hour, as in `useTeam`.
 */
type Options = {
  enabled?: boolean;
  placeholderData?: typeof keepPreviousData;
  staleTime?: number;
};

/** An employee's team, page by page. The service filters it by `search`. */
export const useTeamMembersInfiniteQuery = (
  employeeId: number,
  search?: string,
  options: Options = {},
) =>
  usePagedQuery({
    queryKey: QueryKeys.team.members(employeeId, search),
    queryFn: async ({ pageParam }) => {
      const { data } = await fetchTeamMembers(employeeId, pageParam, search);
      return { ...data, team_members: data?.team_members?.map(readTeamMember) };
    },
    initialPageParam: 1,
    // A `next_page` of 0 or null becomes undefined, which ends the paging; 0 would otherwise pass
    // as a page number.
    getNextPageParam: ({ pagination }) => pagination?.next_page || undefined,
    staleTime: HALF_AN_HOUR,
    ...options,
  });
