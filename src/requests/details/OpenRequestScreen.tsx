import type { ReactNode } from 'react';
import { ScreenLayout } from '@/components/frames/ScreenLayout/ScreenLayout';
import { getRequestKindLabel } from '@/data/requests/getRequestKindLabel';
import { Empty } from '@/design-system/Empty/Empty';
import { layoutSharedStyles } from '@/design-system/styles/layoutSharedStyles';
import { useTranslation } from '@/i18n/useTranslation';
import { AwaitedDetails } from './AwaitedDetails';
import { RequestsV2DetailsTopBarButtons } from './actions/RequestsV2DetailsTopBarButtons';
import { DetailsFallback } from './DetailsFallback';
import { OpenRequestProvider } from './OpenRequestContext';
import { getRequestView } from './requestViews';
import { type Opening, useOpenedRequest } from './useOpenedRequest';
import { useRequestPageView } from './useRequestPageView';

const { flex, justifyCenter } = layoutSharedStyles;

type Props = Opening & {
  /** Content of the screen, which reads the request with `useOpenRequest`. */
  children: ReactNode;
};

/** Loads a request and provides it to the content of its screen. */
export function OpenRequestScreen({ children, ...opening }: Props) {
  const { t } = useTranslation();
  // The title comes from the service. Until the request has loaded, the name of its kind is shown.
  const title =
    opening.openedWith?.request_type_i18n ||
    t(getRequestKindLabel(opening.requestType) ?? 'label.request_details');
  const { request, error, isFetching, refetch } = useOpenedRequest(opening);
  useRequestPageView(opening, request?.details);

  function getContent() {
    if (isFetching) {
      return <AwaitedDetails hasTabs={getRequestView(opening.requestType).hasTabs} />;
    }
    if (error) return <DetailsFallback error={error} onRetry={() => void refetch()} />;
    return <Empty title={t('empty_state.no_results_found')} style={[flex, justifyCenter]} />;
  }

  // The layout is the same before and after loading, so that a press on "Back" isn't lost when the
  // response comes.
  return (
    <OpenRequestProvider value={request}>
      <ScreenLayout
        topBarLabel={request?.details.request_type_i18n ?? title}
        topBarChildren={request ? <RequestsV2DetailsTopBarButtons /> : null}
      >
        {request ? children : getContent()}
      </ScreenLayout>
    </OpenRequestProvider>
  );
}
