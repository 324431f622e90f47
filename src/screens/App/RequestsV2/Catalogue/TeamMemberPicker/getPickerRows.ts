import type { SessionEmployee } from '@/data/session/SessionEmployee';
import { getPickedMemberFromEmployee } from '@/data/team/PickedMember';
import type { TeamMember } from '@/data/team/TeamMember';

/** The manager first, as far as the search names them; the service searches the others itself. */
export function getPickerRows(
  user: SessionEmployee | undefined,
  members: readonly TeamMember[],
  search: string,
): TeamMember[] {
  const others = members.filter(({ id }) => id !== user?.id);
  if (!user) return others;
  const me = getPickedMemberFromEmployee(user);
  const term = search.trim().toLowerCase();
  const isFound = [me.name, me.name_ar, me.code, me.id].some((text) =>
    String(text ?? '')
      .toLowerCase()
      .includes(term),
  );
  return isFound ? [me, ...others] : others;
}
