/*
 * Shows an opened resignation: the last working day and the reason chosen from the list as facts,
 * and below them the section with the request's general reason. Both facts are read from the
 * request's source, whereas the section is built from the details as a whole.
 */
import { getRequestSource } from '@/data/requests/getRequestSource';
import { useTranslation } from '@/i18n/useTranslation';
import { RequestsV2DetailsReasonSection } from '../../details/blocks/RequestsV2DetailsReasonSection';
import { getRequestReason } from '../../details/builders/getRequestReason';
import { useOpenRequest } from '../../details/OpenRequestContext';
import { getChoiceRow, withDashes } from '../../details/properties/withValues';
import { RequestViewFrame } from '../../details/RequestViewFrame';

export default function ResignationRequestDetails() {
  const { t } = useTranslation();
  const { details } = useOpenRequest();
  const resignation = getRequestSource(details);
  return (
    <RequestViewFrame
      typeLabels={[t('resignation')]}
      facts={withDashes([
        { type: 'date', labelKey: 'lastWorkingDay', value: resignation.date },
        getChoiceRow('resignationReason', resignation.resignation_reason),
      ])}
    >
      <RequestsV2DetailsReasonSection {...getRequestReason(details)} />
    </RequestViewFrame>
  );
}
