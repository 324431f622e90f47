import type { CustomTabItem } from '@/components/frames/CustomTabView/CustomTabView';
import type { AttendancePeriod } from '@/data/attendance/attendancePeriod';
import type { CompanyCalendarDetails } from '@/data/attendance/CompanyCalendarDetails';
import { MY_LEAVE_COLOR, TEAM_LEAVE_COLOR } from './leaveColors';

/** Records, one's own leave and, for those who may know, the team's; dots tell where leave is. */
export function getAttendanceTabs(
  { calendarType, selectedDate }: AttendancePeriod,
  details: CompanyCalendarDetails = {},
): CustomTabItem[] {
  const { my_leave_requests_dates: mine = [], team_leave_requests_dates: team = [] } =
    details.dates_details ?? {};
  const hasLeave = (dates: readonly string[]) =>
    calendarType === 'Day' ? dates.includes(selectedDate) : dates.length > 0;
  const tabs: CustomTabItem[] = [
    { title: 'label.records' },
    { title: 'label.my_leaves', dotColor: hasLeave(mine) ? MY_LEAVE_COLOR : undefined },
  ];
  if (details.can_show_team_leaves) {
    tabs.push({
      title: 'label.team_leaves',
      dotColor: hasLeave(team) ? TEAM_LEAVE_COLOR : undefined,
    });
  }
  return tabs;
}
