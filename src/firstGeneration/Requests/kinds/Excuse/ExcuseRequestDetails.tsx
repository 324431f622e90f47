/*
 * Lays out an open excuse request. The excuse's own fields are read from the request in context,
 * and its type then decides which times are listed and whether the attendance record appears. The
 * same fields go to getExcuseChanges, whose rows RecordChangesView draws while the request is
 * pending.
 */
import { getRequestSource } from '@/data/requests/getRequestSource';
import { useTranslation } from '@/i18n/useTranslation';
import { RequestsV2DetailsReasonSection } from '@/requests/details/blocks/RequestsV2DetailsReasonSection';
import { getRequestReason } from '@/requests/details/builders/getRequestReason';
import { useOpenRequest } from '@/requests/details/OpenRequestContext';
import type { RequestDetailsProperty } from '@/requests/details/properties/RequestDetailsProperty';
import { withDashes } from '@/requests/details/properties/withValues';
import { RequestViewFrame } from '@/requests/details/RequestViewFrame';
import type { ExcuseFacts } from '@/requests/kinds/Excuse/ExcuseFacts';
import { AttendanceRecordView } from '../../details/attendance/AttendanceRecordView';
import { getExcuseChanges } from './getExcuseChanges';
import { RecordChangesView } from './RecordChangesView';

export default function ExcuseRequestDetails() {
  const { t } = useTranslation();
  const { details } = useOpenRequest();
  const excuse = getRequestSource<ExcuseFacts>(details);
  const { excuse_type, excuse_type_i18n, excuse_time, date, from_time, to_time } = excuse;
  // A full day has no hours to show, so this flag drops both the times and the attendance record.
  const isWholeDay = excuse_type === 'full_day';
  // The negated comparison also catches a missing or unreadable excuse_time: Number gives NaN
  // there, and NaN > 0 is false, so the list stays empty. With 30, a late arrival gets the
  // duration alone, while middle_of_day gets the duration, from and to.
  const times: RequestDetailsProperty[] =
    isWholeDay || !(Number(excuse_time) > 0)
      ? []
      : [
          { type: 'duration', labelKey: 'request_duration', value: excuse_time },
          // All other types begin or end with the shift.
          ...(excuse_type === 'middle_of_day'
            ? ([
                { type: 'text', labelKey: 'from', value: from_time },
                { type: 'text', labelKey: 'to', value: to_time },
              ] as const)
            : []),
        ];
  // The times are added after withDashes has run, so that helper handles the date alone.
  return (
    <RequestViewFrame
      typeLabels={[t('excuse'), excuse_type_i18n]}
      facts={[...withDashes([{ type: 'date', labelKey: 'attendance_day', value: date }]), ...times]}
    >
      <RequestsV2DetailsReasonSection {...getRequestReason(details)} />
      {isWholeDay ? null : (
        <AttendanceRecordView isDetailed employee_shift={excuse.employee_shift} />
      )}
      {/* Hidden for a cancellation, which would reverse these changes. */}
      {details.status === 'pending' && !details.is_cancellation_request ? (
        <RecordChangesView data={getExcuseChanges(excuse, t)} />
      ) : null}
    </RequestViewFrame>
  );
}
