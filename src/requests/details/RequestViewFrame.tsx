import { useLayoutEffect } from 'react';
import type { RequestCard } from './builders/getRequestCardProperties';
import { DefaultRequestView } from './DefaultRequestView';
import { useDetailsLook } from './DetailsLook';
import { useOpenRequest } from './OpenRequestContext';
import type { RequestDetailsProperty } from './properties/RequestDetailsProperty';
import type { RequestDetailsFrameProps } from './RequestDetailsFrame';

export type RequestViewProps = Omit<RequestDetailsFrameProps, 'summary'> &
  RequestCard & {
    /** The kind's own facts, below those that every request has. */
    facts?: readonly RequestDetailsProperty[];
    /** Its sections are on their way: what can be pressed below them comes after them. */
    isAwaited?: boolean;
    /** The data of its sections is being reloaded. Decisions are disabled meanwhile. */
    isReloading?: boolean;
  };

/**
 * The details of a kind with the common head: its facts, its sections, and who decides about it.
 */
export function RequestViewFrame(props: RequestViewProps) {
  const { View = DefaultRequestView } = useDetailsLook();
  const { setIsViewAwaited } = useOpenRequest();
  const isUnknown = props.isAwaited || props.isReloading || false;
  useLayoutEffect(() => {
    setIsViewAwaited(isUnknown);
    return () => setIsViewAwaited(false);
  }, [isUnknown, setIsViewAwaited]);
  return <View {...props} />;
}
