import { useOpenRequest } from './OpenRequestContext';
import { getRequestView } from './requestViews';

/** The details tab: each kind fills its own. */
export function RequestsV2DetailsInfoScreen() {
  const { View } = getRequestView(useOpenRequest().details.request_type);
  return <View />;
}
