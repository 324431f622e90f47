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

/** More can't be seen before somebody scrolls. */
const FIRST_DAYS = 5;

/** The days of a week or a month, all of them or those of one status. */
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
  // A filter kept from another period may find nothing here; then it hides nothing.
  const isFiltered = filtered.length > 0;
  // The rest of a month follows when its first days stand.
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
