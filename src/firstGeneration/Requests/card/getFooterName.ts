import type { RequestApprovalItem } from '@/data/requests/RequestApprovalItem';
import { getLocalizedFullName } from '@/utils/personNames';

/** The name to show beside the status at the bottom of a row. */
export function getFooterName(item: RequestApprovalItem, isTeam: boolean): string {
  const { request, assignee, employee } = item;
  // The service sends only one name for the person who returned or cancelled a request. Usually
  // that is the assignee or the employee of the row, whose names are known in both languages.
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
