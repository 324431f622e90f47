/*
 * Requests the statistics of an employee for a period and hands them to two cards. The request
 * needs the organization parameters of the employee, so it starts only once these are ready. Its
 * error goes to `useRefusal` together with `onRefused`, and a press on a row of the summary goes
 * back to the parent through `filterRecords`.
 */
import { StyleSheet, View } from 'react-native';
import { LoadedPart } from '@/components/messages/LoadedPart/LoadedPart';
import { type AttendancePeriod, getDateRange } from '@/data/attendance/attendancePeriod';
import { useAttendanceStats } from '@/data/attendance/attendanceQueries';
import type { RecordFilter } from '@/data/attendance/recordFilters';
import { useEmployeeOrganizationEntityParams } from '@/data/permissions/organizationEntityParams';
import type { ViewedEmployee } from '@/data/profile/ViewedEmployee';
import { useTranslation } from '@/i18n/useTranslation';
import { months } from '@/utils/calendarWeeks';
import { useRefusal } from '../useRefusal';
import { ReportSummaryCard } from './ReportSummaryCard';
import { ReportTotalHourCard } from './ReportTotalHourCard';

type Props = {
  employee: ViewedEmployee;
  period: AttendancePeriod;
  onRefused: () => void;
  filterRecords: (filter: RecordFilter) => void;
};

/** The attendance report of a week or month. */
export function AttendanceReport({ employee, period, onRefused, filterRecords }: Props) {
  const { t } = useTranslation();
  const { organizationEntityParams, isOrganizationEntityReady } =
    useEmployeeOrganizationEntityParams(employee);
  // `weekIndex` is the `day` of the period's date range, or 1 if the range has none.
  const query = useAttendanceStats(
    employee.id,
    {
      calendarType: period.calendarType,
      selectDrawerItem: 'report',
      weekIndex: getDateRange(period).day ?? 1,
      monthIndex: period.month,
      yearIndex: period.year,
    },
    organizationEntityParams,
    { enabled: isOrganizationEntityReady },
  );
  useRefusal(query.error, onRefused);
  // `period.month` counts from 1 and the array from 0, so month 3 reads `months[2]`. A month
  // outside the array gives undefined, which becomes an empty label below.
  const month = months[period.month - 1];
  // Without statistics the card with the totals is left out, but the summary is still shown, with
  // an empty object in their place.
  return (
    <LoadedPart query={query}>
      {({ data }) => (
        <View style={styles.report}>
          {data?.stats ? <ReportTotalHourCard stats={data.stats} /> : null}
          <ReportSummaryCard
            attendanceRecordStats={data?.stats ?? {}}
            month={month ? t(month) : ''}
            filterRecords={filterRecords}
          />
        </View>
      )}
    </LoadedPart>
  );
}

const styles = StyleSheet.create({ report: { gap: 12, padding: 16 } });
