import { RequestsV2DetailsReasonSection } from './blocks/RequestsV2DetailsReasonSection';
import { getRequestReason } from './builders/getRequestReason';
import { useOpenRequest } from './OpenRequestContext';
import { RequestViewFrame } from './RequestViewFrame';

/** What all requests have, for one whose kind the client doesn't know. */
export default function OtherRequestDetails() {
  const { details } = useOpenRequest();
  return (
    <RequestViewFrame typeLabels={[details.request_type_i18n]}>
      <RequestsV2DetailsReasonSection {...getRequestReason(details)} />
    </RequestViewFrame>
  );
}
