import { REQUEST_KIND_FACTS } from './REQUEST_KIND_FACTS';
import type { RequestKindItem } from './RequestKindItem';

type CalendarMode = 'Day' | 'Week' | 'Month';
type ApplicableType = { type: string };
type AllowedExcuse = { key: string };

const toItem = (check: keyof typeof REQUEST_KIND_FACTS): RequestKindItem[] => {
  const { choice } = REQUEST_KIND_FACTS[check];
  return choice ? [{ check, icon: choice.icon, label: choice.name }] : [];
};

/**
 * The kinds of request that the attendance calendar offers for a day or a period, in the order of
 * `applicableTypes`.
 */
export function filterRequest(
  applicableTypes: readonly ApplicableType[] | null | undefined,
  date: string,
  mode: CalendarMode,
  allowedExcuses: readonly AllowedExcuse[] = [],
): RequestKindItem[] {
  const isPeriod = mode !== 'Day';
  return (applicableTypes ?? []).flatMap(({ type }): RequestKindItem[] => {
    switch (type) {
      case 'LeaveRequest':
      case 'BusinessTripRequest':
        return isPeriod ? toItem(type) : [];
      case 'ExcuseRequest':
        return allowedExcuses.flatMap(({ key }) =>
          toItem(type).map((item) => ({ ...item, label: key })),
        );
      case 'OvertimeRequest':
        return toItem(type);
      case 'MissingPunchRequest':
        // Like the service, this compares with midnight in UTC: in Riyadh, today is accepted from
        // three o'clock.
        return Date.parse(date) <= Date.now() ? toItem(type) : [];
      default:
        return [];
    }
  });
}
