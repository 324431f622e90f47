import type { AttendanceTabDay } from './AttendanceRecordsData';

/** Filter for the days listed in the week and month views; an empty string shows all. */
export type RecordFilter = 'Present' | 'Absent' | 'Late In' | 'Incomplete' | '';

const LABELS = {
  is_present: 'Present',
  is_absent: 'Absent',
  incomplete: 'Incomplete',
  not_required: 'Not Required',
} as const;

/** The English label of a day's status: the service's own follows the language of the app. */
export const getStatusLabel = ({
  status,
  status_i18n,
}: Pick<AttendanceTabDay, 'status' | 'status_i18n'>): string =>
  status ? LABELS[status] : (status_i18n ?? '');

function isFirstShiftLate({ employee_shifts }: AttendanceTabDay): boolean {
  const shift = employee_shifts?.[0];
  return Boolean(shift?.in_time?.is_late || shift?.out_time?.is_early_out);
}

export const filterRecord = (records: readonly AttendanceTabDay[], filter: RecordFilter) =>
  records.filter((record) =>
    filter === 'Late In' ? isFirstShiftLate(record) : getStatusLabel(record) === filter,
  );
