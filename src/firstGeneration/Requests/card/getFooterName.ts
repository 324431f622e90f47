import type { RequestApprovalItem } from '@/data/requests/RequestApprovalItem';
import { getLocalizedFullName } from '@/utils/personNames';

/** Whom the foot of a row names beside its status. */
export function getFooterName(item: RequestApprovalItem, isTeam: boolean): string {
  const { request, assignee, employee } = item;
  // Who returned or cancelled a request comes with one name only. Mostly it is somebody of the row,
  // who has one in each language.
  const write = (person: { name?: string | null } | null | undefined) =>
    getLocalizedFullName(
      [assignee, employee].find((each) => each && each.name === person?.name) ?? person,
    );
  switch (request?.status) {
    case 'pending_for_correction':
      return write(request.returned_for_correction_by);
    case 'cancelled':
      return write(request.cancelled_by);
    case 'rejected':
    case 'pending':
      return '';
    default:
      return isTeam ? '' : getLocalizedFullName(assignee);
  }
}
