import { useLayoutEffect } from 'react';
import { type ReadQuery, useReadRecords } from '../workflow/useReadRecords';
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
    /**
     * The queries with amounts on which people decide. Decisions are disabled while they are being
     * loaded, and approvals as long as one is missing or has changed.
     */
    amounts?: readonly (ReadQuery & { isFetching: boolean })[];
  };

const NONE: NonNullable<RequestViewProps['amounts']> = [];

/**
 * The details of a kind with the layout that most kinds share: common facts, facts and sections of
 * the kind, and the approval steps.
 */
export function RequestViewFrame(props: RequestViewProps) {
  const { View = DefaultRequestView } = useDetailsLook();
  const { amounts = NONE } = props;
  const { details, visit, isAwaited, setViewState, haveAmountsChanged, sayChange } =
    useOpenRequest();
  const isViewAwaited = props.isAwaited || amounts.some(({ isFetching }) => isFetching);
  const isIncomplete = amounts.some(({ data }) => data === undefined);
  const state = isViewAwaited ? 'awaited' : isIncomplete ? 'incomplete' : 'complete';
  useLayoutEffect(() => {
    setViewState(state);
    return () => setViewState('complete');
  }, [state, setViewState]);
  const { findChange } = useReadRecords(amounts, {
    requestId: details.id,
    visit,
    isAwaited: isAwaited || isViewAwaited,
    onReturn: sayChange,
  });
  useLayoutEffect(() => {
    haveAmountsChanged.current = async () => Boolean(await findChange());
    return () => {
      haveAmountsChanged.current = undefined;
    };
  }, [findChange, haveAmountsChanged]);
  return <View {...props} />;
}
