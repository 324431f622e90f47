import { Loader } from '@/components/Loader/Loader';
import { ScreenLayout } from '@/components/ScreenLayout/ScreenLayout';
import type { ScreenProps } from '@/core/navigation/ScreenProps';
import { useRequestDetailsQuery } from '@/data/requests/requestQueries';
import { useCurrentUser } from '@/data/session/useCurrentUser';
import { Empty } from '@/design-system/Empty/Empty';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { useTranslation } from '@/i18n/useTranslation';
import { RequestDetailsTabs } from './RequestDetailsTabs';

/** One request: its facts and what has happened to it. */
export default function RequestsV2DetailsScreen({ route }: ScreenProps<'RequestsV2DetailsScreen'>) {
  const { requestId, requestType, sehaHrList } = route.params;
  const { t } = useTranslation();
  const userId = useCurrentUser((user) => user?.id);
  const employeeId = route.params.employeeId ?? userId ?? 0;
  const { data, isFetching, isError, refetch } = useRequestDetailsQuery({
    request_id: requestId,
    employee_id: employeeId,
  });
  if (data?.id) {
    return (
      <ScreenLayout topBarLabel={data.request_type_i18n}>
        <RequestDetailsTabs
          requestId={requestId}
          employeeId={employeeId}
          requestType={requestType}
          {...(sehaHrList && { sehaHrList })}
        />
      </ScreenLayout>
    );
  }
  if (isFetching) {
    return (
      <ScreenLayout>
        <Loader />
      </ScreenLayout>
    );
  }
  return (
    <ScreenLayout>
      {isError ? (
        <Empty
          avatarIcon={IconEnum.TriangleExclamation}
          avatarColor="red"
          title={t('label.404_title')}
          description={t('label.please_try_again')}
          primaryActionText={t('label.reload')}
          onPrimaryActionPress={() => void refetch()}
        />
      ) : (
        <Empty title={t('empty_state.no_results_found')} />
      )}
    </ScreenLayout>
  );
}
