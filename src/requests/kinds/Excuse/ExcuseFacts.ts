import type { RequestTask } from '@/data/requests/RequestTask';
import type { RequestedShift } from '../../details/properties/getAttendanceRecordSections';

export type RecordChange = { from?: string | number | null; to?: string | number | null };

export type ExcuseFacts = {
  excuse_type: string | null;
  excuse_type_i18n: string | null;
  date: string | null;
  /** In minutes. */
  excuse_time: number | null;
  from_time: string | null;
  to_time: string | null;
  reason_type_i18n: string | null;
  employee_shift: RequestedShift | null;
  tasks: RequestTask[] | null;
  /** How an approval would change the attendance record; all values but the status are minutes. */
  record_changes: Partial<
    Record<'status_i18n' | 'allowed_delay' | 'allowed_shortage' | 'deductable', RecordChange | null>
  > | null;
};
