/*
 * Shows an offboarding request: its facts in the frame and the reason in a section below. Both are
 * built from the details of the open request.
 */
import type { RequestDetails } from '@/data/requests/RequestDetails';
import { useTranslation } from '@/i18n/useTranslation';
import { RequestsV2DetailsReasonSection } from '../blocks/RequestsV2DetailsReasonSection';
import { getRequestReasonSectionProps } from '../builders/getRequestReasonSectionProps';
import { useOpenRequest } from '../OpenRequestContext';
import { RequestViewFrame } from '../RequestViewFrame';
import { getOffboardingProperties, type OffboardingFacts } from './getOffboardingProperties';

export default function OffboardingRequestDetails() {
  const { t } = useTranslation();
  // The offboarding facts are typed as optional on top of the common details, so code that reads
  // them has to allow for their absence.
  const details: RequestDetails & Partial<OffboardingFacts> = useOpenRequest().details;
  // Spread into the section first, so that the `reason` given after it wins. That one prefers the
  // termination details; if they are missing or only spaces, trimming leaves nothing and the
  // common reason stands.
  const reason = getRequestReasonSectionProps(details);
  return (
    <RequestViewFrame
      page="OffboardingRequestDetails"
      typeLabel={t('action.offboarding_request')}
      facts={getOffboardingProperties(details)}
    >
      <RequestsV2DetailsReasonSection
        {...reason}
        reason={details.termination_details?.trim() || reason.reason}
      />
    </RequestViewFrame>
  );
}
