/*
 * Chooses the content below the calendar from the tab and the type of period. The first tab
 * depends on the `records` query and the two leave tabs on `calendar`, each through its own
 * `LoadedPart`. On the first tab, `Records` then decides between the view of a single day and the
 * view of a longer period. The callbacks and the filter pass through untouched.
 */
import { CustomTab } from '@/components/frames/CustomTabView/CustomTabView';
import { LoadedPart } from '@/components/messages/LoadedPart/LoadedPart';
import type { AttendanceRecordsData } from '@/data/attendance/AttendanceRecordsData';
import type { AttendancePeriod } from '@/data/attendance/attendancePeriod';
import type { useLeaveRecordDetails } from '@/data/attendance/attendanceQueries';
import type { RecordFilter } from '@/data/attendance/recordFilters';
import { MyLeavesTab } from './Leaves/MyLeavesTab';
import { TeamLeavesTab } from './Leaves/TeamLeavesTab';
import { PeriodRecords } from './Period/PeriodRecords';
import { RecordsTab } from './Records/RecordsTab';
import type { AttendanceActions } from './useAttendanceRequests';
import type { CurrentRecords } from './useCurrentRecords';

type Props = AttendanceActions & {
  tab: number;
  employeeId: number;
  period: AttendancePeriod;
  records: CurrentRecords;
  calendar: ReturnType<typeof useLeaveRecordDetails>;
  recordFilterText: RecordFilter;
  setRecordFilterText: (filter: RecordFilter) => void;
  openTeamLeaveScreen: () => void;
};

/** The content below the calendar: the records or leaves of the shown day, week or month. */
export function RecordsView({ tab, period, employeeId, calendar, records, ...others }: Props) {
  // This branch comes first because it waits for another query than the leave tabs: a pending
  // `calendar` query doesn't hold up the records.
  if (tab === CustomTab.Tab1) {
    return (
      <LoadedPart query={records}>
        {({ data }) => (
          <Records data={data ?? {}} period={period} employeeId={employeeId} {...others} />
        )}
      </LoadedPart>
    );
  }
  // The remaining tabs share one query. Each value of `tab` other than `Tab1` and `Tab2` ends up
  // at the team's leaves.
  return (
    <LoadedPart query={calendar}>
      {(leaveDetails) =>
        tab === CustomTab.Tab2 ? (
          <MyLeavesTab
            period={period}
            days={leaveDetails.data?.my_leaves}
            employeeId={employeeId}
          />
        ) : (
          <TeamLeavesTab
            period={period}
            leaveDetails={leaveDetails}
            openTeamLeaveScreen={others.openTeamLeaveScreen}
          />
        )
      }
    </LoadedPart>
  );
}

/**
 * The props left after the tab and the queries have been dealt with. `data` is never undefined
 * here, as the caller passes an empty object when the response has none.
 */
type RecordsProps = Omit<Props, 'tab' | 'records' | 'calendar' | 'openTeamLeaveScreen'> & {
  data: AttendanceRecordsData;
};

function Records({ data, period, employeeId, ...others }: RecordsProps) {
  const { calendarType, selectedDate } = period;
  // Weeks and months get the whole response with the filter and its setter. The view of a day
  // receives neither of these.
  if (calendarType !== 'Day') {
    return <PeriodRecords period={period} data={data} {...others} />;
  }
  // The record of the day is found by comparing strings, so `date` and `selectedDate` must have
  // the same format. Without a match, `currentDayRecord` is undefined and the tab is still
  // rendered.
  return (
    <RecordsTab
      selectedDate={selectedDate}
      currentDayRecord={data.records?.find(({ date }) => date === selectedDate)}
      employeeId={employeeId}
      onNewRequest={others.onNewRequest}
      onShowRules={others.onShowRules}
    />
  );
}
