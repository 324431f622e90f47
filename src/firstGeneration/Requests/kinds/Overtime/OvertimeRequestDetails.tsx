/*
 * Lays out an overtime request: the kinds of compensation and the days as facts, then the reason,
 * the requested total, the compensation and the attendance record. It also owns the state for
 * changes of the rate and the compensation, and hands it down to the compensation section. Apart
 * from the reason, the values shown here come from the source record.
 */
import { getRequestSource } from '@/data/requests/getRequestSource';
import type { OvertimeFacts } from '@/data/requests/overtime/OvertimeFacts';
import { useTranslation } from '@/i18n/useTranslation';
import { RequestsV2DetailsPropertiesSection } from '@/requests/details/blocks/RequestsV2DetailsPropertiesSection';
import { RequestsV2DetailsReasonSection } from '@/requests/details/blocks/RequestsV2DetailsReasonSection';
import { getRequestReason } from '@/requests/details/builders/getRequestReason';
import { useOpenRequest } from '@/requests/details/OpenRequestContext';
import type { RequestedShift } from '@/requests/details/properties/getAttendanceRecordSections';
import { getChoiceRow } from '@/requests/details/properties/withValues';
import { RequestViewFrame } from '@/requests/details/RequestViewFrame';
import { dateFormate } from '@/utils/dateFormats';
import { AttendanceRecordView } from '../../details/attendance/AttendanceRecordView';
import { OvertimeCompensation } from './OvertimeCompensation';
import { useOvertimeChange } from './useOvertimeChange';

/**
 * The shift is passed on to the attendance record, and is null if there is none.
 */
type Facts = OvertimeFacts & { employee_shift: RequestedShift | null };

export default function OvertimeRequestDetails() {
  const { t } = useTranslation();
  const { details } = useOpenRequest();
  const overtime = getRequestSource<Facts>(details);
  // Must be called at this level. When the component that calls it unmounts, the hook's cleanup
  // clears the timer, and a rate that was typed but not yet sent would be lost.
  const change = useOvertimeChange();
  const days = overtime.request_days ?? [];
  const isLong = days.length > 1;
  // Days without a date are dropped here but still count for isLong, so a request can be labelled
  // as multiple days and show a single date.
  const dates = days.flatMap(({ date }) => (date ? [dateFormate(date)] : []));
  // The Set merges equal first and last dates, so a single day is written once, while three days
  // are written as first-last. The days are not sorted, so this relies on the order in which they
  // arrive.
  return (
    <RequestViewFrame
      typeLabels={[
        t('overtime'),
        isLong ? `${t('multiple')} ${t('days')}` : `${t('single')} ${t('day')}`,
      ]}
      facts={[
        getChoiceRow('label.modal.employee_preference', overtime.compensation_i18n),
        getChoiceRow('label.modal.approved_compensation', overtime.compensation_reflection),
        {
          type: 'text',
          labelKey: 'attendance_day',
          value: [...new Set([dates[0], dates.at(-1)])].filter(Boolean).join('-') || '--',
        },
      ]}
    >
      <RequestsV2DetailsReasonSection {...getRequestReason(details)} />
      <RequestsV2DetailsPropertiesSection
        title={t('requested_overtime')}
        items={[
          {
            type: 'duration',
            labelKey: 'total_requested',
            value: overtime.total_requested_overtime,
          },
        ]}
      />
      <OvertimeCompensation change={change} />
      <AttendanceRecordView isFreeDayShown employee_shift={overtime.employee_shift} />
    </RequestViewFrame>
  );
}
