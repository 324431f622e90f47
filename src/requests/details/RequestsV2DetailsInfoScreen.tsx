import { useEffect } from 'react';
import { assertNever } from '@/core/logging/assertNever';
import { findRequestKind } from '../kinds/requestKinds';
import { useOpenRequest } from './OpenRequestContext';
import { getRequestView } from './requestViews';

/** The tab with the details, whose content depends on the request's kind. */
export function RequestsV2DetailsInfoScreen() {
  const { request_type: type } = useOpenRequest().details;
  useEffect(() => {
    // The service may have added a kind that this client doesn't know. It is reported, and only the
    // common facts are shown.
    if (type && !findRequestKind(type)) assertNever(type as never);
  }, [type]);
  const { View } = getRequestView(type);
  return <View />;
}
