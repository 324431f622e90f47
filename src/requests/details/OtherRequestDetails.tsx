import { RequestsV2DetailsReasonSection } from './blocks/RequestsV2DetailsReasonSection';
import { getRequestReason } from './builders/getRequestReason';
import { useOpenRequest } from './OpenRequestContext';
import { RequestViewFrame } from './RequestViewFrame';

/**
 * Details of a request whose kind the client doesn't know: only what all requests have in common.
 */
export default function OtherRequestDetails() {
  const { details } = useOpenRequest();
  return (
    <RequestViewFrame typeLabels={[details.request_type_i18n]}>
      <RequestsV2DetailsReasonSection {...getRequestReason(details)} />
    </RequestViewFrame>
  );
}
