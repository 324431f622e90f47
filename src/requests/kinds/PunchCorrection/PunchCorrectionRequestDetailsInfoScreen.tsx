/*
 * Lays out the details of a punch correction in one frame: the proposed times, the reason and the
 * attendance record of the shift. The request comes from the context of the open request. The
 * builders of the summary and of the proposed times get `details` as it is and look up the source
 * themselves, so only the shift has to be read from the source here.
 */
import { getRequestSource } from '@/data/requests/getRequestSource';
import { useTranslation } from '@/i18n/useTranslation';
import { RequestsV2DetailsAttendanceRecord } from '../../details/blocks/RequestsV2DetailsAttendanceRecord';
import { RequestsV2DetailsChangesSection } from '../../details/blocks/RequestsV2DetailsChangesSection';
import { RequestsV2DetailsReasonSection } from '../../details/blocks/RequestsV2DetailsReasonSection';
import { getRequestReasonSectionProps } from '../../details/builders/getRequestReasonSectionProps';
import { useOpenRequest } from '../../details/OpenRequestContext';
import { getAttendanceRecordSections } from '../../details/properties/getAttendanceRecordSections';
import { RequestDetailsFrame } from '../../details/RequestDetailsFrame';
import {
  getProposedCorrectionItems,
  getPunchCorrectionSummaryProperties,
  type PunchCorrectionFacts,
} from './punchCorrectionProperties';

export default function PunchCorrectionRequestDetailsInfoScreen() {
  const { t } = useTranslation();
  const { details } = useOpenRequest();
  // For a cancellation, the source is the correction that it would cancel, so the shift shown is
  // that of the correction.
  const { employee_shift } = getRequestSource<PunchCorrectionFacts>(details);
  return (
    <RequestDetailsFrame summary={getPunchCorrectionSummaryProperties(details, t)}>
      <RequestsV2DetailsChangesSection
        title={t('label.proposed_correction')}
        items={getProposedCorrectionItems(details, t)}
      />
      <RequestsV2DetailsReasonSection {...getRequestReasonSectionProps(details)} />
      <RequestsV2DetailsAttendanceRecord
        sections={getAttendanceRecordSections(employee_shift, t)}
      />
    </RequestDetailsFrame>
  );
}
