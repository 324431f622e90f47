import { type ReactNode, useEffect } from 'react';
import { ScreenLayout } from '@/components/frames/ScreenLayout/ScreenLayout';
import type { OpenedRequest } from '@/data/requests/navigateToRequestDetailsScreen';
import { useRequestDetailsQuery } from '@/data/requests/requestQueries';
import { useCurrentUser } from '@/data/session/useCurrentUser';
import { Empty } from '@/design-system/Empty/Empty';
import { layoutSharedStyles } from '@/design-system/styles/layoutSharedStyles';
import { useTranslation } from '@/i18n/useTranslation';
import { RequestsV2DetailsTopBarButtons } from './actions/RequestsV2DetailsTopBarButtons';
import { DetailsFallback } from './DetailsFallback';
import { OpenRequestProvider } from './OpenRequestContext';
import { getRequestView } from './requestViews';

const { flex, justifyCenter } = layoutSharedStyles;

type Props = {
  requestId: number;
  /** Who asks; by default the signed-in employee. */
  employeeId: number | undefined;
  requestType: string | undefined;
  openedWith?: OpenedRequest;
  isFromTeamList?: boolean;
  commentSentAt?: number;
  /** What is drawn of the request: it finds it with `useOpenRequest`. */
  children: ReactNode;
};

/** Loads a request, and is the screen in which it is shown. */
export function OpenRequestScreen(props: Props) {
  const {
    requestId,
    requestType,
    openedWith,
    isFromTeamList = false,
    commentSentAt,
    children,
  } = props;
  const { t } = useTranslation();
  const title = openedWith?.request_type_i18n ?? undefined;
  const userId = useCurrentUser((user) => user?.id);
  const requestParams = {
    request_id: requestId,
    employee_id: props.employeeId ?? userId ?? 0,
  };
  const { data, isFetching, isError, refetch } = useRequestDetailsQuery({
    ...requestParams,
    request_type: openedWith?.request_type,
  });

  useEffect(() => {
    // The kind's view comes while the request is on its way. It says itself when it can't be had.
    if (requestType)
      getRequestView(requestType)
        .View.preload()
        .catch(() => {});
  }, [requestType]);

  if (data?.id) {
    const details = { ...data, request_type: data.request_type || requestType };
    const request = { details, requestParams, openedWith, isFromTeamList, commentSentAt, refetch };
    return (
      <OpenRequestProvider value={request}>
        <ScreenLayout
          topBarLabel={data.request_type_i18n ?? title}
          topBarChildren={<RequestsV2DetailsTopBarButtons />}
        >
          {children}
        </ScreenLayout>
      </OpenRequestProvider>
    );
  }
  return (
    <ScreenLayout topBarLabel={title}>
      {isFetching || isError ? (
        <DetailsFallback onRetry={isFetching ? undefined : () => void refetch()} />
      ) : (
        <Empty title={t('empty_state.no_results_found')} style={[flex, justifyCenter]} />
      )}
    </ScreenLayout>
  );
}
