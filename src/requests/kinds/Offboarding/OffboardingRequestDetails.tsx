/*
 * Shows the details of a filed offboarding. The open request is read once from context and feeds
 * both the property rows and the reason section.
 */
import { getRequestSource } from '@/data/requests/getRequestSource';
import { useTranslation } from '@/i18n/useTranslation';
import { RequestsV2DetailsReasonSection } from '../../details/blocks/RequestsV2DetailsReasonSection';
import { getRequestReason } from '../../details/builders/getRequestReason';
import { useOpenRequest } from '../../details/OpenRequestContext';
import { RequestViewFrame } from '../../details/RequestViewFrame';
import { getOffboardingProperties, type OffboardingFacts } from './getOffboardingProperties';

export default function OffboardingRequestDetails() {
  const { t } = useTranslation();
  const { details } = useOpenRequest();
  const offboarding = getRequestSource<OffboardingFacts>(details);
  const reason = getRequestReason(details);
  // A cancellation has a reason of its own.
  const ownWords = !details.is_cancellation_request && offboarding.termination_details?.trim();
  // The spread has to come before `reason`, so that the employee's own words replace the general
  // reason. For a cancellation, or when the details are missing or blank, `ownWords` is falsy and
  // the general reason stays.
  return (
    <RequestViewFrame
      typeLabels={[t('action.offboarding_request')]}
      facts={getOffboardingProperties(offboarding)}
    >
      <RequestsV2DetailsReasonSection {...reason} reason={ownWords || reason.reason} />
    </RequestViewFrame>
  );
}
