import type { RequestDetails } from '@/data/requests/RequestDetails';
import { useTranslation } from '@/i18n/useTranslation';
import { RequestsV2DetailsReasonSection } from '../../details/blocks/RequestsV2DetailsReasonSection';
import { getRequestReason } from '../../details/builders/getRequestReason';
import { useOpenRequest } from '../../details/OpenRequestContext';
import { RequestViewFrame } from '../../details/RequestViewFrame';
import { getOffboardingProperties, type OffboardingFacts } from './getOffboardingProperties';

export default function OffboardingRequestDetails() {
  const { t } = useTranslation();
  const details: RequestDetails & Partial<OffboardingFacts> = useOpenRequest().details;
  const reason = getRequestReason(details);
  return (
    <RequestViewFrame
      typeLabels={[t('action.offboarding_request')]}
      facts={getOffboardingProperties(details)}
    >
      <RequestsV2DetailsReasonSection
        {...reason}
        reason={details.termination_details?.trim() || reason.reason}
      />
    </RequestViewFrame>
  );
}
