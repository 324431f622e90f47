import { toSentenceCase } from '@/utils/texts';

export type LeaveTypeFacts = {
  leave_type_name?: string | null;
  leave_type?:
    | string
    | { id?: number; leave_type?: string | null; name?: string | null; label?: string | null }
    | null;
};

/** Labels of these kinds may contain an addition, such as "Sick leave (pregnancy)". */
const NAMES_IN_LABELS = ['sick', 'maternity', 'paternity'];

/** The name of a request's leave type, which responses contain in different fields. */
export function getLeaveTypeName(request: LeaveTypeFacts | null | undefined): string | undefined {
  if (request?.leave_type_name) return request.leave_type_name;
  const type = request?.leave_type;
  if (typeof type === 'string') return toSentenceCase(type);
  const name = type?.leave_type || type?.name;
  if (name) return toSentenceCase(name);
  const label = type?.label?.toLowerCase();
  return label && toSentenceCase(NAMES_IN_LABELS.find((part) => label.includes(part)) ?? label);
}
