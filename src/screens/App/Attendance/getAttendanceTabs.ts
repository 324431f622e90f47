/*
 * Decides which tabs an employee gets and which of them carry a dot. The dates with leaves come
 * from the details of the calendar. On a day only that date counts, while for other periods a
 * single date in the list is enough.
 */
import type { CustomTabItem } from '@/components/frames/CustomTabView/CustomTabView';
import type { AttendancePeriod } from '@/data/attendance/attendancePeriod';
import type { CompanyCalendarDetails } from '@/data/attendance/CompanyCalendarDetails';
import { MY_LEAVE_COLOR, TEAM_LEAVE_COLOR } from './leaveColors';

type Dates = readonly string[] | null | undefined;

export const tabs = [
  { title: 'label.records' },
  { title: 'label.my_leaves' },
  { title: 'label.team_leaves' },
] as const;

/** The tabs for employees who may not see the team's leaves. */
export const myTabs = tabs.slice(0, 2);

/**
 * Dates are compared as strings, so both sides need the same format. A missing list counts as
 * empty.
 */
const filterDates = (dates: Dates, date: string) => (dates ?? []).filter((each) => each === date);
export const filterMyLeaves = filterDates;
export const filterTeamLeaves = filterDates;

/** The tabs below the calendar. Their dots mark tabs that contain leaves. */
export function getAttendanceTabs(
  { calendarType, selectedDate }: AttendancePeriod,
  details: CompanyCalendarDetails = {},
): CustomTabItem[] {
  const { my_leave_requests_dates: mine = [], team_leave_requests_dates: team = [] } =
    details.dates_details ?? {};
  const isDay = calendarType === 'Day';
  // The places match those in `tabs`, so a new or moved tab needs the same change here. The first
  // tab never has a dot.
  const dots = [
    undefined,
    (isDay ? filterMyLeaves(mine, selectedDate) : mine).length > 0 && MY_LEAVE_COLOR,
    (isDay ? filterTeamLeaves(team, selectedDate) : team).length > 0 && TEAM_LEAVE_COLOR,
  ];
  // `myTabs` drops only the last tab, so the places of the dots still fit. It is also used while
  // the permission is missing. `||` turns the `false` of a tab without leaves into undefined.
  return (details.can_show_team_leaves ? tabs : myTabs).map((tab, index) => ({
    ...tab,
    dotColor: dots[index] || undefined,
  }));
}
