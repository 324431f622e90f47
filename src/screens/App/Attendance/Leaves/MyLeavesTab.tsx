/*
 * Groups the employee's leave days into sections and lists each leave as a card that opens its
 * request. If no section has a holiday or a leave, one empty view replaces the list.
 */
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import type { AttendancePeriod } from '@/data/attendance/attendancePeriod';
import type { CalendarLeaveDay } from '@/data/attendance/CompanyCalendarDetails';
import { getLeaveSections } from '@/data/attendance/getLeaveSections';
import { DailyEmptyLeavesView } from '../DailyEmptyLeavesView/DailyEmptyLeavesView';
import { LeaveCard } from './LeaveCard';
import { isEmptySection, LeaveSections } from './LeaveSections';

type Props = { period: AttendancePeriod; days?: readonly CalendarLeaveDay[]; employeeId: number };

/** The employee's own leaves and holidays. */
export function MyLeavesTab({ period, days, employeeId }: Props) {
  const navigation = useAppNavigation();
  const sections = getLeaveSections(period, days);
  // One filled section is enough to keep the list, and the empty ones then show their own small
  // card. With no sections at all, every() is true and the empty view appears.
  if (sections.every(isEmptySection)) return <DailyEmptyLeavesView />;

  // The detail screen gets only ids and the request type, not the leave itself.
  const getRequestDetail = (id: number) =>
    navigation.navigate('RequestDetailScreen', {
      request_detail: { id, request_type: 'LeaveRequest', employee: { id: employeeId } },
    });
  return (
    <LeaveSections
      sections={sections}
      renderLeaves={({ leaves }) =>
        leaves.map((leave) => (
          <LeaveCard key={leave.id} leave={leave} onPress={() => getRequestDetail(leave.id)} />
        ))
      }
    />
  );
}
