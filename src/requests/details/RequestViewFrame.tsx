import type { RequestCard } from './builders/getRequestCardProperties';
import { DefaultRequestView } from './DefaultRequestView';
import { useDetailsLook } from './DetailsLook';
import type { RequestDetailsProperty } from './properties/RequestDetailsProperty';
import type { RequestDetailsFrameProps } from './RequestDetailsFrame';

export type RequestViewProps = Omit<RequestDetailsFrameProps, 'summary'> &
  RequestCard & {
    /** The kind's own facts, below those that every request has. */
    facts?: readonly RequestDetailsProperty[];
    /** Its sections are on their way: what can be pressed below them comes after them. */
    isAwaited?: boolean;
  };

/**
 * The details of a kind with the common head: its facts, its sections, and who decides about it.
 */
export function RequestViewFrame(props: RequestViewProps) {
  const { View = DefaultRequestView } = useDetailsLook();
  return <View {...props} />;
}
