import { matchesFilterQuery } from '@/utils/findText';
import type { SessionEmployee } from '../session/SessionEmployee';
import { getPickedMemberFromEmployee } from './PickedMember';
import type { TeamMember } from './TeamMember';

/**
 * The signed-in manager comes first, if their name or id matches the search. The service has
 * already filtered the others.
 */
export function getTeamRows(
  user: SessionEmployee | undefined,
  members: readonly TeamMember[],
  search: string,
): TeamMember[] {
  const others = members.filter(({ id }) => id !== user?.id);
  if (!user) return others;
  const me = getPickedMemberFromEmployee(user);
  const isFound = matchesFilterQuery(
    search,
    me.name,
    me.name_ar,
    String(me.code ?? ''),
    String(me.id),
  );
  return isFound ? [me, ...others] : others;
}
