/*
 * Shows an open document request as a section of properties followed by one for the reason. Both
 * are read from the same request in the context.
 */
import type { RequestDetails } from '@/data/requests/RequestDetails';
import { useTranslation } from '@/i18n/useTranslation';
import { RequestsV2DetailsReasonSection } from '../../details/blocks/RequestsV2DetailsReasonSection';
import { RequestsV2DetailsSection } from '../../details/blocks/RequestsV2DetailsSection';
import { getRequestReason } from '../../details/builders/getRequestReason';
import { useOpenRequest } from '../../details/OpenRequestContext';
import { RequestsV2DetailsPropertiesRenderer } from '../../details/properties/RequestsV2DetailsPropertiesRenderer';
import { RequestViewFrame } from '../../details/RequestViewFrame';
import { type DocumentFacts, getDocumentProperties } from './getDocumentProperties';

export default function DocumentRequestDetails() {
  const { t } = useTranslation();
  const details: RequestDetails & Partial<DocumentFacts> = useOpenRequest().details;
  // The description stands in for a missing reason, with its own title. If the request has both,
  // this section keeps the reason; if it has no description, the spread adds nothing and the
  // section gets just what `getRequestReason` returned.
  const { description } = details;
  const reason = getRequestReason(details);
  return (
    <RequestViewFrame typeLabels={[t('document')]}>
      <RequestsV2DetailsSection title={t('documentDetails')}>
        <RequestsV2DetailsPropertiesRenderer items={getDocumentProperties(details)} />
      </RequestsV2DetailsSection>
      <RequestsV2DetailsReasonSection
        {...reason}
        {...(description && !reason.reason && { title: t('description'), reason: description })}
      />
    </RequestViewFrame>
  );
}
