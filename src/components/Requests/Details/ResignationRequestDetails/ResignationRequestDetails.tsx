/*
 * Shows a resignation request: the last working day and the chosen reason as facts in the frame,
 * then the common reason section below. The two reasons are separate: `resignation_reason` is a
 * fact row, while the section is filled by `getRequestReasonSectionProps`. The fact rows pass
 * through `withDashes` on their way to the frame.
 */
import { useTranslation } from '@/i18n/useTranslation';
import { RequestsV2DetailsReasonSection } from '../blocks/RequestsV2DetailsReasonSection';
import { getRequestReasonSectionProps } from '../builders/getRequestReasonSectionProps';
import { useOpenRequest } from '../OpenRequestContext';
import { withDashes } from '../properties/withValues';
import { RequestViewFrame } from '../RequestViewFrame';

export default function ResignationRequestDetails() {
  const { t } = useTranslation();
  const { details } = useOpenRequest();
  return (
    <RequestViewFrame
      page="ResignationRequestDeatils"
      typeLabel={t('resignation')}
      facts={withDashes([
        { type: 'date', labelKey: 'lastWorkingDay', value: details.date },
        { type: 'text', labelKey: 'resignationReason', value: details.resignation_reason },
      ])}
    >
      <RequestsV2DetailsReasonSection {...getRequestReasonSectionProps(details)} />
    </RequestViewFrame>
  );
}
