import { RequestsV2DetailsReasonSection } from '../blocks/RequestsV2DetailsReasonSection';
import { getRequestReasonSectionProps } from '../builders/getRequestReasonSectionProps';
import {
  getRequestHeaderProperties,
  getRequestTypeAndStatusProperties,
} from '../builders/headerProperties';
import { useOpenRequest } from '../OpenRequestContext';
import { RequestDetailsFrame } from '../RequestDetailsFrame';

/** For kinds without details of their own. */
export function CommonRequestDetails() {
  const { details } = useOpenRequest();
  return (
    <RequestDetailsFrame
      page="CustomRequestDetails"
      summary={[
        ...getRequestHeaderProperties(details),
        ...getRequestTypeAndStatusProperties(details, details.request_type_i18n ?? ''),
      ]}
    >
      <RequestsV2DetailsReasonSection {...getRequestReasonSectionProps(details)} />
    </RequestDetailsFrame>
  );
}
