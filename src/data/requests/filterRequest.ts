import type { RequestKindItem } from './TEAM_REQUEST_DATA';

type CalendarMode = 'Day' | 'Week' | 'Month';
type ApplicableType = { type: string };
type AllowedExcuse = { key: string };

/** The kinds that the attendance calendar offers for a day or a period, in the employee's order. */
export function filterRequest(
  applicableTypes: readonly ApplicableType[] | null | undefined,
  date: string,
  mode: CalendarMode,
  allowedExcuses: readonly AllowedExcuse[] = [],
): RequestKindItem[] {
  const isPeriod = mode !== 'Day';
  return (applicableTypes ?? []).flatMap(({ type: check }): RequestKindItem[] => {
    switch (check) {
      case 'LeaveRequest':
        return isPeriod ? [{ check, icon: 'palm', label: 'leave' }] : [];
      case 'BusinessTripRequest':
        return isPeriod ? [{ check, icon: 'plane', label: 'business_trip' }] : [];
      case 'ExcuseRequest':
        return allowedExcuses.map(({ key }) => ({ check, icon: 'hand', label: key }));
      case 'OvertimeRequest':
        return [{ check, icon: 'clockPlus', label: 'overtime' }];
      case 'MissingPunchRequest':
        // The service's day begins at midnight UTC: in Riyadh today is open from three o'clock.
        return Date.parse(date) <= Date.now()
          ? [{ check, icon: 'fingerprint', label: 'correction' }]
          : [];
      default:
        return [];
    }
  });
}
