/*
 * Lays out the details of an overtime request: a summary in the frame, then compensation,
 * requested days, reason, attendance and tasks. The blocks all go back to the one open request.
 * Most are built from its details by helpers that return ready properties, while the shift and the
 * tasks are taken from the request's source.
 */
import { getRequestSource } from '@/data/requests/getRequestSource';
import type { RequestTask } from '@/data/requests/RequestTask';
import { useTranslation } from '@/i18n/useTranslation';
import { RequestsV2DetailsAttendanceRecord } from '../../details/blocks/RequestsV2DetailsAttendanceRecord';
import { RequestsV2DetailsPropertiesSection } from '../../details/blocks/RequestsV2DetailsPropertiesSection';
import { RequestsV2DetailsReasonSection } from '../../details/blocks/RequestsV2DetailsReasonSection';
import { RequestsV2DetailsTasksSection } from '../../details/blocks/RequestsV2DetailsTasksSection';
import { getRequestReasonSectionProps } from '../../details/builders/getRequestReasonSectionProps';
import { useOpenRequest } from '../../details/OpenRequestContext';
import {
  getAttendanceRecordSections,
  type RequestedShift,
} from '../../details/properties/getAttendanceRecordSections';
import { RequestDetailsFrame } from '../../details/RequestDetailsFrame';
import { OvertimeCompensationSection } from './OvertimeCompensationSection';
import { getOvertimeDayProperties, getOvertimeSummaryProperties } from './overtimeProperties';

/**
 * The part of the source that this screen reads. Either field may be null and is passed on as it
 * is, so the attendance and task blocks must accept null.
 */
type DayAndTasks = { employee_shift: RequestedShift | null; tasks: RequestTask[] | null };

/**
 * Has no props, so it must be rendered where `useOpenRequest` can provide a request.
 */
export default function OvertimeRequestDetailsInfoScreen() {
  const { t } = useTranslation();
  // `OvertimeCompensationSection` reads the same context itself, which is why it is given no
  // details below.
  const { details } = useOpenRequest();
  const { employee_shift, tasks } = getRequestSource<DayAndTasks>(details);
  return (
    <RequestDetailsFrame summary={getOvertimeSummaryProperties(details, t)}>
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
