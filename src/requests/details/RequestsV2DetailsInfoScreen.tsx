import { useEffect } from 'react';
import { assertNever } from '@/core/logging/assertNever';
import { findRequestKind } from '../kinds/requestKinds';
import { useOpenRequest } from './OpenRequestContext';
import { getRequestView } from './requestViews';

/** The details tab: each kind fills its own. */
export function RequestsV2DetailsInfoScreen() {
  const { request_type: type } = useOpenRequest().details;
  useEffect(() => {
    // A kind newer than this client: reported, and shown with what all requests have in common.
    if (type && !findRequestKind(type)) assertNever(type as never);
  }, [type]);
  const { View } = getRequestView(type);
  return <View />;
}
