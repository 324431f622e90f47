import type { CustomRequestDetails as CustomDetails } from '@/data/requests/custom/CustomRequestType';
import { RequestsV2DetailsReasonSection } from '../../details/blocks/RequestsV2DetailsReasonSection';
import { getRequestReasonSectionProps } from '../../details/builders/getRequestReasonSectionProps';
import { useOpenRequest } from '../../details/OpenRequestContext';
import { RequestViewFrame } from '../../details/RequestViewFrame';
import { getCustomFieldProperties } from './getCustomFieldProperties';

/** A request of a kind that the company made itself. */
export default function CustomRequestDetails() {
  const details: CustomDetails = useOpenRequest().details;
  const name = details.request_type_i18n ?? '';
  return (
    <RequestViewFrame
      page="CustomRequestDetails"
      pageVariant={name}
      typeLabels={[name]}
      facts={getCustomFieldProperties(
        details.metadata?.fields_value ?? [],
        details.selected_employees ?? [],
      )}
    >
      <RequestsV2DetailsReasonSection {...getRequestReasonSectionProps(details)} />
    </RequestViewFrame>
  );
}
