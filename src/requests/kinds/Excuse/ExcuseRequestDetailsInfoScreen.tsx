/*
 * Shows the details of an open excuse request: summary, changes to the attendance record, reason,
 * recorded attendance and tasks. The request comes from the `useOpenRequest` context, not from
 * props, so the screen has to be rendered where that context is provided. Builder functions turn
 * it into properties, items and sections, and the blocks inside the frame draw them.
 */
import { getRequestSource } from '@/data/requests/getRequestSource';
import { useTranslation } from '@/i18n/useTranslation';
import { RequestsV2DetailsAttendanceRecord } from '../../details/blocks/RequestsV2DetailsAttendanceRecord';
import { RequestsV2DetailsChangesSection } from '../../details/blocks/RequestsV2DetailsChangesSection';
import { RequestsV2DetailsReasonSection } from '../../details/blocks/RequestsV2DetailsReasonSection';
import { RequestsV2DetailsTasksSection } from '../../details/blocks/RequestsV2DetailsTasksSection';
import { getRequestReasonSectionProps } from '../../details/builders/getRequestReasonSectionProps';
import { useOpenRequest } from '../../details/OpenRequestContext';
import { getAttendanceRecordSections } from '../../details/properties/getAttendanceRecordSections';
import { RequestDetailsFrame } from '../../details/RequestDetailsFrame';
import type { ExcuseFacts } from './ExcuseFacts';
import { getExcuseRecordChangeItems, getExcuseSummaryProperties } from './excuseProperties';

export default function ExcuseRequestDetailsInfoScreen() {
  const { t } = useTranslation();
  const { details } = useOpenRequest();
  // Both values may be null by their type and are passed on unchanged, so the section builder and
  // the tasks block have to accept null.
  const { employee_shift, tasks } = getRequestSource<ExcuseFacts>(details);
  return (
    <RequestDetailsFrame summary={getExcuseSummaryProperties(details, t)}>
      <RequestsV2DetailsChangesSection
        title={t('record_changes')}
        items={getExcuseRecordChangeItems(details, t)}
      />
      {/* The summary already shows the type of the reason. */}
      <RequestsV2DetailsReasonSection
        {...getRequestReasonSectionProps(details)}
        reasonType={undefined}
      />
      <RequestsV2DetailsAttendanceRecord
        sections={getAttendanceRecordSections(employee_shift, t)}
      />
      <RequestsV2DetailsTasksSection tasks={tasks} />
    </RequestDetailsFrame>
  );
}
