import type { AttendancePeriod } from '@/data/attendance/attendancePeriod';
import type { CalendarDetailsAnswer } from '@/data/attendance/CompanyCalendarDetails';
import { getLeaveSections } from '@/data/attendance/getLeaveSections';
import { DailyEmptyLeavesView } from '../DailyEmptyLeavesView/DailyEmptyLeavesView';
import { LeaveCountView } from './LeaveCountView';
import { isEmptySection, LeaveSections } from './LeaveSections';

type Props = {
  period: AttendancePeriod;
  leaveDetails: CalendarDetailsAnswer;
  openTeamLeaveScreen: () => void;
};

/** The team's holidays, and the number of people on leave. Their names are on a separate screen. */
export function TeamLeavesTab({ period, leaveDetails, openTeamLeaveScreen }: Props) {
  const { team_leaves, team_leave_requests_status_count: counts } = leaveDetails.data ?? {};
  const isCounted = Number(counts?.pending) > 0 || Number(counts?.approved) > 0;
  const sections = getLeaveSections(period, team_leaves)
    // Leaves that are not in the counters, such as rejected ones, are left out: these employees are
    // not away.
    .map((section) => (isCounted ? section : { ...section, leaves: [] }));
  const isWholeEmpty = period.calendarType === 'Day' || !isCounted;
  if (isWholeEmpty && sections.every(isEmptySection)) return <DailyEmptyLeavesView />;
  return (
    <LeaveSections
      sections={sections}
      renderLeaves={() =>
        isCounted ? (
          <LeaveCountView leaveDetails={leaveDetails} onPress={openTeamLeaveScreen} />
        ) : null
      }
    />
  );
}
