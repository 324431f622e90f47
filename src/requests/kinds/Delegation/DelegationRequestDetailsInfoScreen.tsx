/*
 * Shows the details of a delegation request: a summary in the frame, then the delegation's own
 * properties and the reason. The three parts are built from the same open request, which the
 * screen reads from context instead of taking props. Which properties appear is decided in
 * delegationProperties, not here.
 */
import { useTranslation } from '@/i18n/useTranslation';
import { RequestsV2DetailsPropertiesSection } from '../../details/blocks/RequestsV2DetailsPropertiesSection';
import { RequestsV2DetailsReasonSection } from '../../details/blocks/RequestsV2DetailsReasonSection';
import { getRequestReasonSectionProps } from '../../details/builders/getRequestReasonSectionProps';
import { useOpenRequest } from '../../details/OpenRequestContext';
import { RequestDetailsFrame } from '../../details/RequestDetailsFrame';
import {
  getDelegationDetailsProperties,
  getDelegationSummaryProperties,
} from './delegationProperties';

export default function DelegationRequestDetailsInfoScreen() {
  const { t } = useTranslation();
  const { details } = useOpenRequest();
  return (
    <RequestDetailsFrame summary={getDelegationSummaryProperties(details, t)}>
      <RequestsV2DetailsPropertiesSection
        title={t('label.delegation_details')}
        items={getDelegationDetailsProperties(details)}
      />
      <RequestsV2DetailsReasonSection {...getRequestReasonSectionProps(details)} />
    </RequestDetailsFrame>
  );
}
