import { useLayoutEffect } from 'react';
import type { RequestCard } from './builders/getRequestCardProperties';
import { DefaultRequestView } from './DefaultRequestView';
import { useDetailsLook } from './DetailsLook';
import { useOpenRequest } from './OpenRequestContext';
import type { RequestDetailsProperty } from './properties/RequestDetailsProperty';
import type { RequestDetailsFrameProps } from './RequestDetailsFrame';

export type RequestViewProps = Omit<RequestDetailsFrameProps, 'summary'> &
  RequestCard & {
    /** Facts of the kind, shown below those that all requests have. */
    facts?: readonly RequestDetailsProperty[];
    /**
     * The sections are still loading. Buttons below them appear only afterwards, so that they don't
     * move.
     */
    isAwaited?: boolean;
    /** The data of its sections is being reloaded. Decisions are disabled meanwhile. */
    isReloading?: boolean;
  };

/**
 * The details of a kind with the layout that most kinds share: common facts, facts and sections of
 * the kind, and the approval steps.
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
