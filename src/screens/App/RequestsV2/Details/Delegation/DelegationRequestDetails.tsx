/*
 * Shows a delegation request: a summary in the frame, one titled list with the delegation's facts,
 * and the reason. The record is read once from the open request and handed to the builders.
 */
import { RequestsV2DetailsPropertiesSection } from '@/components/Requests/Details/blocks/RequestsV2DetailsPropertiesSection';
import { RequestsV2DetailsReasonSection } from '@/components/Requests/Details/blocks/RequestsV2DetailsReasonSection';
import { getRequestReasonSectionProps } from '@/components/Requests/Details/builders/getRequestReasonSectionProps';
import { useOpenRequest } from '@/components/Requests/Details/OpenRequestContext';
import { RequestDetailsFrame } from '@/components/Requests/Details/RequestDetailsFrame';
import { useTranslation } from '@/i18n/useTranslation';
import {
  getDelegationDetailsProperties,
  getDelegationSummaryProperties,
} from './delegationProperties';

export default function DelegationRequestDetails() {
  const { t } = useTranslation();
  const { details } = useOpenRequest();
  // The summary builder needs `t` for its own texts, while the details builder gets the record
  // alone; the title of its section is translated here.
  return (
    <RequestDetailsFrame
      page="DelegationDetails"
      summary={getDelegationSummaryProperties(details, t)}
    >
      <RequestsV2DetailsPropertiesSection
        title={t('label.delegation_details')}
        items={getDelegationDetailsProperties(details)}
      />
      <RequestsV2DetailsReasonSection {...getRequestReasonSectionProps(details)} />
    </RequestDetailsFrame>
  );
}
