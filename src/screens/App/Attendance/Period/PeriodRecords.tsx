import { useDeferredValue } from 'react';
import { StyleSheet, View } from 'react-native';
import type { AttendanceRecordsData } from '@/data/attendance/AttendanceRecordsData';
import { type AttendancePeriod, getDateKey } from '@/data/attendance/attendancePeriod';
import { filterRecord, type RecordFilter } from '@/data/attendance/recordFilters';
import { NoShiftBox } from '../NoShiftBox';
import type { AttendanceActions } from '../useAttendanceRequests';
import { AttendanceFilterButtons } from './AttendanceFilterButtons';
import { ShiftRecordsCard } from './ShiftRecordsCard';

type Props = Pick<AttendanceActions, 'onNewRequest'> & {
  period: AttendancePeriod;
  data: AttendanceRecordsData;
  recordFilterText: RecordFilter;
  setRecordFilterText: (filter: RecordFilter) => void;
};

/** The number of days that fit on the screen before scrolling. */
const FIRST_DAYS = 5;

/** The days of a week or month, either all or only those with one status. */
export function PeriodRecords({
  period,
  data,
  recordFilterText,
  setRecordFilterText,
  onNewRequest,
}: Props) {
  const month = getDateKey(period, 1).slice(0, 7);
  const records = (data.records ?? []).filter(({ date }) => date?.startsWith(month));
  const filtered = recordFilterText ? filterRecord(records, recordFilterText) : [];
  // A filter that was chosen for another period may match no day here. It is then ignored.
  const isFiltered = filtered.length > 0;
  // The first days are rendered first, the remaining ones afterwards.
  const count = useDeferredValue(records.length, FIRST_DAYS);
  return (
    <View style={styles.list}>
      <AttendanceFilterButtons
        stats={data.stats}
        recordFilterText={recordFilterText}
        setRecordFilterText={setRecordFilterText}
      />
      {(isFiltered ? filtered : records.slice(0, count)).map((record) => (
        <ShiftRecordsCard
          key={record.date}
          item={record}
          onNewRequest={() =>
            onNewRequest({ date: record.date ?? '', shiftIndex: 0, mode: period.calendarType })
          }
        />
      ))}
      {records.length === 0 ? <NoShiftBox /> : null}
    </View>
  );
}

const styles = StyleSheet.create({ list: { gap: 16, padding: 16 } });
