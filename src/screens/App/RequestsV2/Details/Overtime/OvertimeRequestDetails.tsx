/*
 * Shows an overtime request: compensation, the requested overtime, the reason, the attendance
 * record and the tasks, below a summary in the frame. The open request feeds the builders
 * directly, while the shift and the tasks are first taken from its source.
 */
import { RequestsV2DetailsAttendanceRecord } from '@/components/Requests/Details/blocks/RequestsV2DetailsAttendanceRecord';
import { RequestsV2DetailsPropertiesSection } from '@/components/Requests/Details/blocks/RequestsV2DetailsPropertiesSection';
import { RequestsV2DetailsReasonSection } from '@/components/Requests/Details/blocks/RequestsV2DetailsReasonSection';
import { RequestsV2DetailsTasksSection } from '@/components/Requests/Details/blocks/RequestsV2DetailsTasksSection';
import { getRequestReasonSectionProps } from '@/components/Requests/Details/builders/getRequestReasonSectionProps';
import {
  getOvertimeDayProperties,
  getOvertimeSummaryProperties,
} from '@/components/Requests/Details/builders/overtimeProperties';
import { useOpenRequest } from '@/components/Requests/Details/OpenRequestContext';
import {
  getAttendanceRecordSections,
  type RequestedShift,
} from '@/components/Requests/Details/properties/getAttendanceRecordSections';
import { RequestDetailsFrame } from '@/components/Requests/Details/RequestDetailsFrame';
import { getRequestSource } from '@/data/requests/getRequestSource';
import type { RequestTask } from '@/data/requests/RequestTask';
import { useTranslation } from '@/i18n/useTranslation';
import { OvertimeCompensationSection } from './OvertimeCompensationSection';

/**
 * Names the two fields that this layout reads from the source itself. Both can be null, and null
 * is passed on without a fallback.
 */
type DayAndTasks = { employee_shift: RequestedShift | null; tasks: RequestTask[] | null };

export default function OvertimeRequestDetails() {
  const { t } = useTranslation();
  const { details } = useOpenRequest();
  // The type argument is a promise to the compiler and isn't checked at run time, so a field
  // renamed in the data has to be renamed in `DayAndTasks` too.
  const { employee_shift, tasks } = getRequestSource<DayAndTasks>(details);
  // `OvertimeCompensationSection` gets no props, so it has to find its data by itself; the other
  // sections depend on what is passed here.
  return (
    <RequestDetailsFrame
      page="OvertimeRequestDetails"
      summary={getOvertimeSummaryProperties(details, t)}
    >
      <OvertimeCompensationSection />
      <RequestsV2DetailsPropertiesSection
        title={t('label.requested_overtime')}
        items={getOvertimeDayProperties(details)}
      />
      <RequestsV2DetailsReasonSection {...getRequestReasonSectionProps(details)} />
      <RequestsV2DetailsAttendanceRecord
        sections={getAttendanceRecordSections(employee_shift, t)}
      />
      <RequestsV2DetailsTasksSection tasks={tasks} />
    </RequestDetailsFrame>
  );
}
