/*
 * Shows what requests share: one summary list joined from two builders, and the reason below it.
 * It needs nothing beyond the open request.
 */
import { RequestsV2DetailsReasonSection } from '@/components/Requests/Details/blocks/RequestsV2DetailsReasonSection';
import { getRequestReasonSectionProps } from '@/components/Requests/Details/builders/getRequestReasonSectionProps';
import {
  getRequestHeaderProperties,
  getRequestTypeAndStatusProperties,
} from '@/components/Requests/Details/builders/headerProperties';
import { useOpenRequest } from '@/components/Requests/Details/OpenRequestContext';
import { RequestDetailsFrame } from '@/components/Requests/Details/RequestDetailsFrame';

/** For kinds without details of their own. */
export function CommonRequestDetails() {
  const { details } = useOpenRequest();
  // The spreads keep the header rows ahead of type and status. `request_type_i18n` may be null or
  // undefined, and the fallback makes sure the builder gets a string.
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
