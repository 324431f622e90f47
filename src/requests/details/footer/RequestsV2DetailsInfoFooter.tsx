import { useOpenRequest } from '../OpenRequestContext';
import { RequesterActions } from './RequesterActions';
import { ReviewerActions } from './ReviewerActions';

/** What the viewer can do with the request. */
export function RequestsV2DetailsInfoFooter() {
  const { details } = useOpenRequest();
  return details.can_take_action ? <ReviewerActions /> : <RequesterActions />;
}
